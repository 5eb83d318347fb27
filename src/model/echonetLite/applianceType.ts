export const EchonetLiteApplianceType = {
  EL_STORAGE_BATTERY: "EL_STORAGE_BATTERY",
  EL_SOLAR_POWER: "EL_SOLAR_POWER",
  EL_SMART_METER: "EL_SMART_METER",
  EL_EVCD: "EL_EVCD",
  EL_POWER_DIST_METER: "EL_POWER_DIST_METER",
  EL_ELECTRIC_WATER_HEATER: "EL_ELECTRIC_WATER_HEATER",
  EL_FUEL_CELL: "EL_FUEL_CELL",
  EL_INSTANTANEOUS_WATER_HEATER: "EL_INSTANTANEOUS_WATER_HEATER",
} as const;
export type EchonetLiteApplianceType =
  (typeof EchonetLiteApplianceType)[keyof typeof EchonetLiteApplianceType];

/** A group is a fuel cell and a water heater that are registered together. */
export const EchonetLiteApplianceGroupType = { EL_ENE_FARM: "EL_ENE_FARM" } as const;
export type EchonetLiteApplianceGroupType =
  (typeof EchonetLiteApplianceGroupType)[keyof typeof EchonetLiteApplianceGroupType];

const Type = EchonetLiteApplianceType;

/** The energy views show the power of some appliances. */
const IN_ENERGY_VIEWS = {
  EL_STORAGE_BATTERY: true,
  EL_SMART_METER: true,
  EL_SOLAR_POWER: true,
  EL_EVCD: true,
  EL_FUEL_CELL: true,
  EL_POWER_DIST_METER: false,
  EL_ELECTRIC_WATER_HEATER: false,
  EL_INSTANTANEOUS_WATER_HEATER: false,
} as const satisfies Record<EchonetLiteApplianceType, boolean>;

type InEnergyViews = typeof IN_ENERGY_VIEWS;

/** The energy views must know how each of these is measured. */
export type MeasuredApplianceType = {
  [Type in keyof InEnergyViews]: InEnergyViews[Type] extends true ? Type : never;
}[keyof InEnergyViews];

const isApplianceType = (type: string): type is EchonetLiteApplianceType => Object.hasOwn(Type, type);

const isInEnergyViews = (type: string): boolean => isApplianceType(type) && IN_ENERGY_VIEWS[type];

/** These helpers accept every type of appliance, ECHONET Lite or not. */
export const EchonetLiteApplianceTypeHelper = {
  toApplianceType: (text: string): EchonetLiteApplianceType =>
    isApplianceType(text) ? text : Type.EL_STORAGE_BATTERY,

  isEchonetLiteAppliance: (type: string): boolean =>
    isApplianceType(type) || type === EchonetLiteApplianceGroupType.EL_ENE_FARM,

  echonetliteAppliancesForEnergyThumbnailList: (type: string): boolean =>
    isInEnergyViews(type) || type === Type.EL_POWER_DIST_METER,

  echonetliteAppliancesForEnergy: isInEnergyViews,
};
