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
import { type JsonObject, type JsonOf, omitAbsent, toHeld, toNumber, toObject } from "../json";
import { SceneCore } from "../scene";

abstract class AppliancePayload<A extends ApplianceCoreBase> {
  readonly appliance: A;

  constructor(json: JsonObject, Appliance: new (json: unknown) => A) {
    this.appliance = new Appliance(json.appliance);
  }

  name(): string {
    return this.appliance.nickname;
  }

  protected abstract commandToJson(): JsonObject;

  toJson(): JsonObject {
    return { appliance: this.appliance.toJson(), ...this.commandToJson() };
  }
}

export class AutomationActionAirconPayload extends AppliancePayload<ApplianceAirConCore> {
  readonly params: AirConParams;

  constructor(json: JsonObject) {
    super(json, ApplianceAirConCore);
    this.params = new AirConParams(json.params);
  }

  protected commandToJson() {
    return { params: this.params.toJson() };
  }
}

export class AutomationActionSlowStartAirconPayload extends AppliancePayload<ApplianceAirConCore> {
  /** The duration is the number of seconds over which the room is brought to the temperature. */
  readonly payload: { params: AirConParams; duration?: number };

  constructor(json: JsonObject) {
    super(json, ApplianceAirConCore);
    const { params, duration } = toObject(json.payload, "payload");
    this.payload = { params: new AirConParams(params), duration: toNumber(duration) };
  }

  protected commandToJson() {
    const { params, duration } = this.payload;
    return { payload: omitAbsent({ params: params.toJson(), duration }) };
  }
}

abstract class SignalPayload<A extends ApplianceCoreBase> extends AppliancePayload<A> {
  readonly signal: Signal;

  constructor(json: JsonObject, Appliance: new (json: unknown) => A) {
    super(json, Appliance);
    this.signal = toSignal(json.signal);
  }

  protected commandToJson() {
    return { signal: signalToJson(this.signal) };
  }
}

export class AutomationActionSignalPayload extends SignalPayload<ApplianceIrCore> {
  constructor(json: JsonObject) {
    super(json, ApplianceIrCore);
  }
}

export class AutomationActionTVSignalPayload extends SignalPayload<ApplianceTVCore> {
  constructor(json: JsonObject) {
    super(json, ApplianceTVCore);
  }
}

export class AutomationActionLightSignalPayload extends SignalPayload<ApplianceLightCore> {
  constructor(json: JsonObject) {
    super(json, ApplianceLightCore);
  }
}

abstract class ParamsPayload<
  A extends ApplianceCoreBase,
  Params extends JsonObject,
> extends AppliancePayload<A> {
  readonly params: Partial<Params>;

  constructor(json: JsonObject, Appliance: new (json: unknown) => A) {
    super(json, Appliance);
    this.params = toHeld<Params>(json.params);
  }

  protected commandToJson() {
    return { params: this.params };
  }
}

type ButtonParams = { button: string };

export class AutomationActionTVPayload extends ParamsPayload<ApplianceTVCore, ButtonParams> {
  constructor(json: JsonObject) {
    super(json, ApplianceTVCore);
  }
}

export class AutomationActionLightPayload extends ParamsPayload<ApplianceLightCore, ButtonParams> {
  constructor(json: JsonObject) {
    super(json, ApplianceLightCore);
  }
}

export class AutomationActionLightProjectorPayload extends ParamsPayload<
  ApplianceLightProjectorCore,
  ButtonParams
> {
  constructor(json: JsonObject) {
    super(json, ApplianceLightProjectorCore);
  }
}

export class AutomationActionZarovuRoruPayload extends ParamsPayload<
  ApplianceZarovuRoruCore,
  ZarovuRoruControlParams
> {
  constructor(json: JsonObject) {
    super(json, ApplianceZarovuRoruCore);
  }
}

export class AutomationActionSesameBotPayload extends ParamsPayload<
  ApplianceSesameBotCore,
  { control_type: string }
> {
  constructor(json: JsonObject) {
    super(json, ApplianceSesameBotCore);
  }
}

export class AutomationActionBlePrivatePayload extends AppliancePayload<ApplianceBlePrivateCore> {
  readonly ble_private_macro: { id?: string };

  constructor(json: JsonObject) {
    super(json, ApplianceBlePrivateCore);
    this.ble_private_macro = toHeld<{ id: string }>(json.ble_private_macro);
  }

  protected commandToJson() {
    return { ble_private_macro: this.ble_private_macro };
  }
}

export class AutomationActionScenePayload {
  readonly scene: SceneCore;

  constructor(json: JsonObject) {
    this.scene = new SceneCore(json.scene);
  }

  name(): string {
    return this.scene.name;
  }

  toJson(): JsonOf<AutomationActionScenePayload> {
    return { scene: this.scene.toJson() };
  }
}
