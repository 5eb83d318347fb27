import { isObject, type JsonObject, type JsonValue, toObject, toText } from "../json";
import {
  AutomationActionAirconPayload,
  AutomationActionBlePrivatePayload,
  AutomationActionLightPayload,
  AutomationActionLightProjectorPayload,
  AutomationActionLightSignalPayload,
  AutomationActionScenePayload,
  AutomationActionSesameBotPayload,
  AutomationActionSignalPayload,
  AutomationActionSlowStartAirconPayload,
  AutomationActionTVPayload,
  AutomationActionTVSignalPayload,
  AutomationActionZarovuRoruPayload,
} from "./payloads";

interface ActionPayload {
  /** An action is named after its appliance or its scene. */
  name(): string;
  toJson(): JsonObject;
}

abstract class AutomationActionBase<Payload extends ActionPayload = ActionPayload> {
  /** An action that was never saved has an empty id. */
  readonly id: string;
  abstract readonly type: string;
  readonly action: Payload;

  constructor(json: JsonObject, Payload: new (json: JsonObject) => Payload) {
    this.id = toText(json.id) ?? "";
    this.action = new Payload(toObject(json.action, "action"));
  }

  toJson(): JsonObject {
    return { id: this.id, type: this.type, action: this.action.toJson() };
  }
}

export class AutomationActionAircon extends AutomationActionBase<AutomationActionAirconPayload> {
  readonly type = "aircon";

  constructor(json: JsonObject) {
    super(json, AutomationActionAirconPayload);
  }
}

/** This action brings the room to the set temperature gradually. */
export class AutomationActionSlowStartAircon extends AutomationActionBase<AutomationActionSlowStartAirconPayload> {
  readonly type = "slowstart_aircon";

  constructor(json: JsonObject) {
    super(json, AutomationActionSlowStartAirconPayload);
  }
}

/** This action sends learned signals; the kind of the appliance tells the three classes apart. */
export class AutomationActionSignal extends AutomationActionBase<AutomationActionSignalPayload> {
  readonly type = "signal";

  constructor(json: JsonObject) {
    super(json, AutomationActionSignalPayload);
  }
}

export class AutomationActionTVSignal extends AutomationActionBase<AutomationActionTVSignalPayload> {
  readonly type = "signal";

  constructor(json: JsonObject) {
    super(json, AutomationActionTVSignalPayload);
  }
}

export class AutomationActionLightSignal extends AutomationActionBase<AutomationActionLightSignalPayload> {
  readonly type = "signal";

  constructor(json: JsonObject) {
    super(json, AutomationActionLightSignalPayload);
  }
}

class AutomationActionTV extends AutomationActionBase<AutomationActionTVPayload> {
  readonly type = "tv";

  constructor(json: JsonObject) {
    super(json, AutomationActionTVPayload);
  }
}

class AutomationActionLight extends AutomationActionBase<AutomationActionLightPayload> {
  readonly type = "light";

  constructor(json: JsonObject) {
    super(json, AutomationActionLightPayload);
  }
}

class AutomationActionLightProjector extends AutomationActionBase<AutomationActionLightProjectorPayload> {
  readonly type = "light_projector";

  constructor(json: JsonObject) {
    super(json, AutomationActionLightProjectorPayload);
  }
}

class AutomationActionZarovuRoru extends AutomationActionBase<AutomationActionZarovuRoruPayload> {
  readonly type = "mornin_plus";

  constructor(json: JsonObject) {
    super(json, AutomationActionZarovuRoruPayload);
  }
}

class AutomationActionSesameBot extends AutomationActionBase<AutomationActionSesameBotPayload> {
  readonly type = "sesame_bot";

  constructor(json: JsonObject) {
    super(json, AutomationActionSesameBotPayload);
  }
}

class AutomationActionScene extends AutomationActionBase<AutomationActionScenePayload> {
  readonly type = "scene";

  constructor(json: JsonObject) {
    super(json, AutomationActionScenePayload);
  }
}

class AutomationActionBlePrivate extends AutomationActionBase<AutomationActionBlePrivatePayload> {
  readonly type = "ble_private_macro";

  constructor(json: JsonObject) {
    super(json, AutomationActionBlePrivatePayload);
  }
}

const CLASSES = {
  aircon: AutomationActionAircon,
  slowstart_aircon: AutomationActionSlowStartAircon,
  tv: AutomationActionTV,
  light: AutomationActionLight,
  light_projector: AutomationActionLightProjector,
  mornin_plus: AutomationActionZarovuRoru,
  sesame_bot: AutomationActionSesameBot,
  scene: AutomationActionScene,
  ble_private_macro: AutomationActionBlePrivate,
};

export type AutomationAction =
  | InstanceType<(typeof CLASSES)[keyof typeof CLASSES]>
  | AutomationActionSignal
  | AutomationActionTVSignal
  | AutomationActionLightSignal;

const isKnown = (type: unknown): type is keyof typeof CLASSES =>
  typeof type === "string" && Object.hasOwn(CLASSES, type);

function toSignalAction(json: JsonObject): AutomationAction {
  const { appliance } = toObject(json.action, "action");
  const type = isObject(appliance) ? appliance.type : undefined;
  if (type === "TV") return new AutomationActionTVSignal(json);
  return type === "LIGHT" ? new AutomationActionLightSignal(json) : new AutomationActionSignal(json);
}

/** An action of a type that this version doesn't know gives undefined. */
export function toAutomationAction(value: JsonValue): AutomationAction | undefined {
  const json = toObject(value, "action");
  if (json.type === "signal") return toSignalAction(json);
  return isKnown(json.type) ? new CLASSES[json.type](json) : undefined;
}
