/*
 * Turns the JSON of a scene's actions into objects, one class per kind of command, and writes them
 * back. toSceneAction picks the class from json.type, and for a signal also from the type of the
 * appliance inside. The chosen constructor hands its appliance class and a reader for its command
 * to SceneActionRecord, which builds both parts of `action`. toJson goes the other way: the shared
 * part writes the id, the type and the appliance, and commandToJson adds the command.
 */
import { AirConParams } from "../aircon";
import {
  ApplianceAirConCore,
  ApplianceBlePrivateCore,
  type ApplianceCoreBase,
  ApplianceIrCore,
  ApplianceLightCore,
  ApplianceLightProjectorCore,
  ApplianceSesameBotCore,
  ApplianceTVCore,
  ApplianceZarovuRoruCore,
  type Signal,
  type ZarovuRoruControlParams,
} from "../appliance";
import { signalToJson, toSignal } from "../appliance/readers";
import { isObject, type JsonObject, toHeld, toObject, toText } from "../json";

/**
 * A class is passed as a value of this type, so that the shared constructor can create the right
 * appliance without knowing which one it is.
 */
type Core<A extends ApplianceCoreBase> = new (json: unknown) => A;

/** An action holds an appliance and one thing to do with it. */
abstract class SceneActionRecord<A extends ApplianceCoreBase, Command extends object> {
  readonly id: string;
  abstract readonly type: string;
  readonly action: { appliance: A } & Command;

  /**
   * The reader comes in as an argument because a subclass's own fields, `type` among them, are set
   * after super() returns. For the same reason, toCommand must not use `this`.
   */
  constructor(json: JsonObject, Appliance: Core<A>, toCommand: (action: JsonObject) => Command) {
    const action = toObject(json.action, "action");
    // A missing id becomes an empty string, so `id` can be read without a check for undefined.
    this.id = toText(json.id) ?? "";
    this.action = { appliance: new Appliance(action.appliance), ...toCommand(action) };
  }

  protected abstract commandToJson(): JsonObject;

  toJson(): JsonObject {
    const appliance = this.action.appliance.toJson();
    // The command's members lie beside the appliance, as they did in the input: a tv action gives
    // { appliance, params }.
    return { id: this.id, type: this.type, action: { appliance, ...this.commandToJson() } };
  }
}

export class SceneActionAirCon extends SceneActionRecord<ApplianceAirConCore, { params: AirConParams }> {
  readonly type = "aircon";

  constructor(json: JsonObject) {
    super(json, ApplianceAirConCore, ({ params }) => ({ params: new AirConParams(params) }));
  }

  protected commandToJson() {
    return { params: this.action.params.toJson() };
  }
}

/** This action sends a learned signal. The appliance's type tells its three subclasses apart. */
abstract class SignalAction<A extends ApplianceCoreBase> extends SceneActionRecord<A, { signal: Signal }> {
  /**
   * All three subclasses write this same type, so the JSON tells them apart by nothing but the
   * appliance it carries.
   */
  readonly type = "signal";

  constructor(json: JsonObject, Appliance: Core<A>) {
    super(json, Appliance, ({ signal }) => ({ signal: toSignal(signal) }));
  }

  protected commandToJson() {
    return { signal: signalToJson(this.action.signal) };
  }
}

export class SceneActionIr extends SignalAction<ApplianceIrCore> {
  constructor(json: JsonObject) {
    super(json, ApplianceIrCore);
  }
}

export class SceneActionTVIr extends SignalAction<ApplianceTVCore> {
  constructor(json: JsonObject) {
    super(json, ApplianceTVCore);
  }
}

export class SceneActionLightIr extends SignalAction<ApplianceLightCore> {
  constructor(json: JsonObject) {
    super(json, ApplianceLightCore);
  }
}

/**
 * The parameters are typed as Partial because the cloud may leave some out; a reader of `params`
 * has to allow for undefined members.
 */
abstract class ParamsAction<A extends ApplianceCoreBase, Params extends JsonObject> extends SceneActionRecord<
  A,
  { params: Partial<Params> }
> {
  constructor(json: JsonObject, Appliance: Core<A>) {
    super(json, Appliance, ({ params }) => ({ params: toHeld<Params>(params) }));
  }

  protected commandToJson() {
    // This hands out the held object itself, not a copy, so changing the result would change the
    // action.
    return { params: this.action.params };
  }
}

type ButtonParams = { button: string };

export class SceneActionTV extends ParamsAction<ApplianceTVCore, ButtonParams> {
  readonly type = "tv";

  constructor(json: JsonObject) {
    super(json, ApplianceTVCore);
  }
}

export class SceneActionLight extends ParamsAction<ApplianceLightCore, ButtonParams> {
  readonly type = "light";

  constructor(json: JsonObject) {
    super(json, ApplianceLightCore);
  }
}

export class SceneActionLightProjector extends ParamsAction<ApplianceLightProjectorCore, ButtonParams> {
  readonly type = "light_projector";

  constructor(json: JsonObject) {
    super(json, ApplianceLightProjectorCore);
  }
}

export class SceneActionZarovuRoru extends ParamsAction<ApplianceZarovuRoruCore, ZarovuRoruControlParams> {
  readonly type = "mornin_plus";

  constructor(json: JsonObject) {
    super(json, ApplianceZarovuRoruCore);
  }
}

export class SceneActionSesameBot extends ParamsAction<ApplianceSesameBotCore, { control_type: string }> {
  readonly type = "sesame_bot";

  constructor(json: JsonObject) {
    super(json, ApplianceSesameBotCore);
  }
}

type MacroCommand = { ble_private_macro: { id?: string } };

export class SceneActionBlePrivate extends SceneActionRecord<ApplianceBlePrivateCore, MacroCommand> {
  readonly type = "ble_private_macro";

  constructor(json: JsonObject) {
    super(json, ApplianceBlePrivateCore, (action) => ({
      ble_private_macro: toHeld(action.ble_private_macro),
    }));
  }

  protected commandToJson() {
    return { ble_private_macro: this.action.ble_private_macro };
  }
}

/**
 * A key here is the `type` in the JSON and must equal the `type` field of its class. Otherwise an
 * action would be written with another type than it was read with. A class added here joins
 * SceneAction by itself.
 */
const CLASSES = {
  aircon: SceneActionAirCon,
  tv: SceneActionTV,
  light: SceneActionLight,
  light_projector: SceneActionLightProjector,
  mornin_plus: SceneActionZarovuRoru,
  sesame_bot: SceneActionSesameBot,
  ble_private_macro: SceneActionBlePrivate,
};

/**
 * The signal classes are listed by hand because they share one type and so have no key in CLASSES.
 */
export type SceneAction =
  | InstanceType<(typeof CLASSES)[keyof typeof CLASSES]>
  | SceneActionIr
  | SceneActionTVIr
  | SceneActionLightIr;

/**
 * Object.hasOwn ignores inherited names. With `in`, a type such as "constructor" would pass as
 * known, and the lookup would find something that is no action class.
 */
const isKnown = (type: unknown): type is keyof typeof CLASSES =>
  typeof type === "string" && Object.hasOwn(CLASSES, type);

/**
 * The appliance's type is read from the raw JSON, since the class must be known before anything is
 * built. "TV" gives SceneActionTVIr and "LIGHT" gives SceneActionLightIr. Any other type, or no
 * appliance at all, goes to SceneActionIr, whose constructor then deals with what is there.
 */
function toSignalAction(json: JsonObject): SceneAction {
  const { appliance } = toObject(json.action, "action");
  const type = isObject(appliance) ? appliance.type : undefined;
  if (type === "TV") return new SceneActionTVIr(json);
  return type === "LIGHT" ? new SceneActionLightIr(json) : new SceneActionIr(json);
}

/** An action of a type that this version doesn't know gives undefined. */
export function toSceneAction(json: JsonObject): SceneAction | undefined {
  // Signals must be handled before the table lookup, which would take "signal" for an unknown
  // type.
  if (json.type === "signal") return toSignalAction(json);
  return isKnown(json.type) ? new CLASSES[json.type](json) : undefined;
}
