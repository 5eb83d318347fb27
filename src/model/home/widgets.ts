import { Device } from "../device";
import { type JsonObject, type JsonOf, toHeld, toObject } from "../json";
import { type Changes, withChanges } from "../values";

/** This widget shows a hub's newest sensor readings. */
export class WidgetOvra {
  readonly type = "ovra";
  readonly payload: { device: Device };

  constructor(json: JsonObject) {
    const { device } = toObject(json.payload, "payload");
    this.payload = { device: new Device(toObject(device, "device")) };
  }

  with(changes: Changes<WidgetOvra>): WidgetOvra {
    return withChanges<WidgetOvra>(this, changes);
  }

  toJson(): JsonOf<WidgetOvra> {
    return { type: this.type, payload: { device: this.payload.device.toJson() } };
  }
}

/** This widget shows what the air conditioners have saved. */
export class WidgetSaveAcEnergy {
  readonly type = "save_ac_energy";
  readonly payload: { current_month_saved_cost?: number };

  constructor(json: JsonObject) {
    this.payload = { ...toHeld<{ current_month_saved_cost: number }>(json.payload) };
  }

  toJson(): JsonOf<WidgetSaveAcEnergy> {
    return { type: this.type, payload: { ...this.payload } };
  }
}

export type Widget = WidgetOvra | WidgetSaveAcEnergy;

/** A widget of a type that this version doesn't know gives undefined. */
export function toWidget(json: JsonObject): Widget | undefined {
  switch (json.type) {
    case "ovra":
      return new WidgetOvra(json);
    case "save_ac_energy":
      return new WidgetSaveAcEnergy(json);
    default:
      return undefined;
  }
}
