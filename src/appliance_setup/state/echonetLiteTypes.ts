import { i18n, type TextKey } from "@/i18n";
import { ApplianceStorageBatteryModelType } from "@/model/appliance";
import type { EchonetLiteApplianceGroupType, EchonetLiteApplianceType } from "@/model/echonetLite";
import type { ApplianceIconId } from "@/model/iconKeys";
import { IconName } from "@/model/iconNames";

type Look = [name: TextKey, glyph: IconName, icon: ApplianceIconId];

const LOOKS: Partial<Record<string, Look>> = {
  EL_SMART_METER: ["Smart meter", IconName.ApplianceSmartMeter, "ico_smartmeter"],
  EL_SOLAR_POWER: ["Solar", IconName.ApplianceSolar, "ico_solarpower"],
  EL_STORAGE_BATTERY: ["Battery", IconName.ApplianceBattery, "ico_battery"],
  EL_EVCD: ["V2H", IconName.ApplianceEVCD, "ico_evcd"],
  EL_POWER_DIST_METER: ["Power Dist Board", IconName.AppliancePowerBoard2, "ico_power_dist_board"],
  EL_ELECTRIC_WATER_HEATER: ["EcoCute", IconName.ApplianceEQ, "ico_electric_water_heater"],
  EL_FUEL_CELL: ["Fuel Cell", IconName.Unknown, "ico_other"],
  EL_INSTANTANEOUS_WATER_HEATER: [
    "Inst. Water Heater",
    IconName.WaterHeater,
    "ico_instantaneous_water_heater",
  ],
  EL_ENE_FARM: ["EneFarm", IconName.ApplianceEnefarm, "ico_ene_farm"],
} satisfies Record<EchonetLiteApplianceType | EchonetLiteApplianceGroupType, Look>;

export const isEliiyPower = (type: string, model?: { id: string }): boolean =>
  type === "EL_STORAGE_BATTERY" && model?.id === ApplianceStorageBatteryModelType.EliiyPower;

export function echonetliteApplianceTypeName(type: string, model?: { id: string }): string {
  const name = isEliiyPower(type, model) ? "ELIIY Power Battery" : LOOKS[type]?.[0];
  return name ? i18n.t(name) : "";
}

export const echonetliteApplianceTypeImage = (type: string): IconName => LOOKS[type]?.[1] ?? IconName.Unknown;

export const echonetliteApplianceTypeApplianceIcon = (type: string): ApplianceIconId =>
  LOOKS[type]?.[2] ?? "ico_other";
