import { type JsonObject, toObject } from "../json";
import type { ApplianceType } from "./applianceTypes";
import { ApplianceAirCon } from "./kinds/ApplianceAirCon";
import {
  ApplianceElectricWaterHeater,
  ApplianceEVCD,
  ApplianceFuelCell,
  ApplianceInstantaneousWaterHeater,
  AppliancePowerDistBoard,
  ApplianceSmartmeter,
  ApplianceSolarPower,
  ApplianceStorageBattery,
} from "./kinds/echonetLiteAppliances";
import {
  ApplianceIr,
  ApplianceLight,
  ApplianceLightProjector,
  ApplianceTV,
} from "./kinds/infraredAppliances";
import {
  ApplianceBlePrivate,
  ApplianceQrio,
  ApplianceSesame5,
  ApplianceSesameBot,
  ApplianceZarovuRoru,
} from "./kinds/partnerAppliances";
import { unknownType } from "./readers";

const KINDS = {
  IR: ApplianceIr,
  AC: ApplianceAirCon,
  TV: ApplianceTV,
  LIGHT: ApplianceLight,
  LIGHT_PROJECTOR: ApplianceLightProjector,
  EL_STORAGE_BATTERY: ApplianceStorageBattery,
  EL_SOLAR_POWER: ApplianceSolarPower,
  EL_SMART_METER: ApplianceSmartmeter,
  EL_EVCD: ApplianceEVCD,
  EL_POWER_DIST_METER: AppliancePowerDistBoard,
  EL_ELECTRIC_WATER_HEATER: ApplianceElectricWaterHeater,
  EL_FUEL_CELL: ApplianceFuelCell,
  EL_INSTANTANEOUS_WATER_HEATER: ApplianceInstantaneousWaterHeater,
  MORNIN_PLUS: ApplianceZarovuRoru,
  QRIO_LOCK: ApplianceQrio,
  BLE_SESAME_BOT: ApplianceSesameBot,
  BLE_SESAME5: ApplianceSesame5,
  BLE_PRIVATE: ApplianceBlePrivate,
} satisfies { [Type in ApplianceType]: new (json: JsonObject) => { type: Type } };

/** An appliance's `type` tells which class it is. */
export type ApplianceBase = InstanceType<(typeof KINDS)[keyof typeof KINDS]>;

const isKind = (type: unknown): type is keyof typeof KINDS =>
  typeof type === "string" && Object.hasOwn(KINDS, type);

export const ApplianceBase = {
  parse: (value: unknown): ApplianceBase => {
    const json = toObject(value, "appliance");
    if (!isKind(json.type)) throw unknownType(json.type);
    return new KINDS[json.type](json);
  },
};
