/*
 * Models household equipment that is reached through ECHONET Lite, such as meters, water heaters
 * and storage batteries. A shared base class takes the model and the protocol data out of the
 * received JSON, and its toJson puts both back under the same keys, while the concrete classes
 * supply the type string. The storage battery adds its demand-response settings to this round trip
 * and matches its model id against a table of known ids.
 */
import { type JsonObject, type JsonOf, type JsonValue, omitAbsent, toHeld, toOptionalHeld } from "../../json";
import { ApplianceModel } from "../ApplianceModel";
import { ApplianceRecord } from "../ApplianceRecord";
import type { SmartEcoMode } from "../smartEcoMode";

/** The data is kept as the cloud sends it, and each table is keyed by property name. */
export type EchonetLiteData = {
  /**
   * `identifier` names the node on the home network. The instance fields say which of the node's objects make
   * up the appliance or the group.
   */
  identifier?: JsonValue;
  instance?: JsonValue;
  instance_list?: JsonValue;
  state: Record<string, JsonValue>;
  get_properties: Record<string, JsonValue>;
  /**
   * The value list is optional, so code that offers choices must cope with a property that has
   * none.
   */
  set_properties: Record<string, { enum?: JsonValue[] }>;
  /**
   * A label is looked up by property name and then by value, and each step on the way can be
   * absent.
   */
  localize: { properties?: Record<string, { enum?: Record<string, { label?: string }> }> };
};

abstract class EchonetLiteAppliance extends ApplianceRecord {
  readonly model: ApplianceModel;
  /**
   * The type is partial, so code must check that a table is there before it looks up a property.
   */
  readonly echonetlite: Partial<EchonetLiteData>;

  constructor(json: JsonObject) {
    super(json);
    this.model = new ApplianceModel(json.model);
    this.echonetlite = toHeld<EchonetLiteData>(json.echonetlite);
  }

  override toJson(): JsonOf<EchonetLiteAppliance> {
    // The echonetlite object is handed out itself, not a copy, so a change to the result would
    // also change the appliance.
    return { ...super.toJson(), model: this.model.toJson(), echonetlite: this.echonetlite };
  }
}

export class ApplianceSmartmeter extends EchonetLiteAppliance {
  override readonly type = "EL_SMART_METER";
}

export class ApplianceSolarPower extends EchonetLiteAppliance {
  override readonly type = "EL_SOLAR_POWER";
}

export class ApplianceEVCD extends EchonetLiteAppliance {
  override readonly type = "EL_EVCD";
}

export class AppliancePowerDistBoard extends EchonetLiteAppliance {
  override readonly type = "EL_POWER_DIST_METER";
}

export class ApplianceElectricWaterHeater extends EchonetLiteAppliance {
  override readonly type = "EL_ELECTRIC_WATER_HEATER";
}

export class ApplianceFuelCell extends EchonetLiteAppliance {
  override readonly type = "EL_FUEL_CELL";
}

export class ApplianceInstantaneousWaterHeater extends EchonetLiteAppliance {
  override readonly type = "EL_INSTANTANEOUS_WATER_HEATER";
}

/** Some battery models need special handling, and these ids identify them. */
export const ApplianceStorageBatteryModelType = {
  Delta: "f14b7c0e-0a82-492f-9abf-fdaa03743d00",
  EliiyPower: "e1f4856a-07ce-4a0b-a400-887edf14bcb5",
  Generic: "f5c1f392-2f83-4aab-beb8-dd55d2d2ac40",
} as const;
/**
 * The type shares the constant's name, so one import gives both, and an id added to the object
 * also widens the type.
 */
export type ApplianceStorageBatteryModelType =
  (typeof ApplianceStorageBatteryModelType)[keyof typeof ApplianceStorageBatteryModelType];

export class ApplianceStorageBattery extends EchonetLiteAppliance {
  override readonly type = "EL_STORAGE_BATTERY";
  readonly battery_smart_eco_mode?: Partial<SmartEcoMode>;

  constructor(json: JsonObject) {
    super(json);
    this.battery_smart_eco_mode = toOptionalHeld<SmartEcoMode>(json.battery_smart_eco_mode);
  }

  /**
   * An id outside the table is logged at each call and treated as Generic, so callers need to
   * handle only the ids of the table.
   */
  getModelType(): ApplianceStorageBatteryModelType {
    const known = Object.values(ApplianceStorageBatteryModelType).find((id) => id === this.model.id);
    if (!known) console.log(`unknown model.id: ${this.model.id}`);
    return known ?? ApplianceStorageBatteryModelType.Generic;
  }

  override toJson(): JsonOf<ApplianceStorageBattery> {
    return omitAbsent({ ...super.toJson(), battery_smart_eco_mode: this.battery_smart_eco_mode });
  }
}
