import { DeviceModel } from "./deviceModel";

/** Each capability of a hub is a bit; the last three are unions. */
export const DeviceCapability = {
  Uninitialized: 0,
  HasTemperatureSensor: 1,
  HasHumiditySensor: 2,
  HasIlluminationSensor: 4,
  HasMotionSensor: 8,
  HasMotionSensorVer2: 16,
  HasBluetooth: 32,
  CanAddIRAppliance: 64,
  CanAddEchonetLiteAppliance: 128,
  CanAddEchonetLitePowerManagementDevice: 256,
  CanAddWiSunSmartMeter: 512,
  CanAddMorninAndQrioAppliance: 1024,
  HasIlluminationSensorVer2: 2048,
  HighAccuracyTemperature: 4096,
  HasMatter: 8192,
  CanAddBLEMacroAppliance: 16384,
  CanUseAirConEnergySaving: 32768,
  CanAddAppliance: 17600,
  CanAddPowerManagementDevice: 768,
  HasSensor: 31,
} as const;

const C = DeviceCapability;

const FIRST_GENERATIONS =
  C.CanAddIRAppliance |
  C.HasTemperatureSensor |
  C.HasHumiditySensor |
  C.HasIlluminationSensor |
  C.HasMotionSensor;

const POWER_MANAGEMENT = C.HasBluetooth | C.CanAddEchonetLitePowerManagementDevice | C.CanAddWiSunSmartMeter;

export const capabilityByModel: Record<DeviceModel, number> = {
  [DeviceModel.Unknown]: C.Uninitialized,
  [DeviceModel.Ovra1stGen]: FIRST_GENERATIONS,
  [DeviceModel.Ovra2ndGen]: FIRST_GENERATIONS,
  [DeviceModel.Ovra3rdGen]:
    FIRST_GENERATIONS |
    C.HasBluetooth |
    C.CanAddMorninAndQrioAppliance |
    C.CanAddBLEMacroAppliance |
    C.HasMotionSensorVer2 |
    C.HasIlluminationSensorVer2 |
    C.HighAccuracyTemperature,
  [DeviceModel.OvraMini1stGen]: C.CanAddIRAppliance | C.HasTemperatureSensor,
  [DeviceModel.OvraMini2ndGen]:
    C.HasBluetooth |
    C.CanAddBLEMacroAppliance |
    C.CanAddIRAppliance |
    C.HasTemperatureSensor |
    C.HighAccuracyTemperature,
  [DeviceModel.OvraTivan1stGen]:
    C.HasBluetooth |
    C.CanAddMorninAndQrioAppliance |
    C.CanAddBLEMacroAppliance |
    C.CanAddIRAppliance |
    C.HasTemperatureSensor |
    C.HighAccuracyTemperature |
    C.HasHumiditySensor |
    C.HasMatter |
    C.CanUseAirConEnergySaving,
  [DeviceModel.OvraNano1stGen]: C.HasBluetooth | C.CanAddIRAppliance | C.HasMatter,
  [DeviceModel.OvraE]: POWER_MANAGEMENT,
  [DeviceModel.OvraE2]: POWER_MANAGEMENT,
  [DeviceModel.OvraELite]: C.HasBluetooth | C.CanAddWiSunSmartMeter,
};

const requirements: [capability: number, applianceTypes: string[]][] = [
  [C.CanAddIRAppliance, ["AC", "IR", "LIGHT", "TV", "LIGHT_PROJECTOR"]],
  [C.CanAddMorninAndQrioAppliance, ["QRIO_LOCK", "MORNIN_PLUS"]],
  [C.CanAddBLEMacroAppliance, ["BLE_SESAME_BOT", "BLE_SESAME5", "BLE_PRIVATE"]],
  [C.CanAddWiSunSmartMeter, ["EL_SMART_METER"]],
  [
    C.CanAddEchonetLitePowerManagementDevice,
    [
      "EL_STORAGE_BATTERY",
      "EL_SOLAR_POWER",
      "EL_EVCD",
      "EL_POWER_DIST_METER",
      "EL_ELECTRIC_WATER_HEATER",
      "EL_FUEL_CELL",
      "EL_INSTANTANEOUS_WATER_HEATER",
      "EL_ENE_FARM",
    ],
  ],
];

/**
 * Returns the bit that a hub needs to host this type of appliance. An unknown type gives 0, which no hub
 * matches.
 */
export const applianceTypeRequirementDeviceCapability = (applianceType: string): number =>
  requirements.find(([, types]) => types.includes(applianceType))?.[0] ?? C.Uninitialized;
