/*
 * Puts hub models and appliance types on one set of bits, so that whether a hub can host an
 * appliance comes down to a bitwise AND. `capabilityByModel` holds the bits a model has, and
 * `applianceTypeRequirementDeviceCapability` gives the bit that an appliance type needs. Apart
 * from 0 and the unions, the values must stay distinct powers of two, or one capability would
 * imply another.
 */
import type { ApplianceOrGroupType } from "../appliance/applianceTypes";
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

/**
 * The unions are sums written out by hand: 17600 is 64 + 128 + 1024 + 16384, 768 is 256 + 512, and
 * 31 is the five lowest bits. A new bit joins a union only when that number is changed too.
 */
const C = DeviceCapability;

/**
 * 64 + 1 + 2 + 4 + 8 = 79. The third generation builds on this value, so a change here reaches
 * three models.
 */
const FIRST_GENERATIONS =
  C.CanAddIRAppliance |
  C.HasTemperatureSensor |
  C.HasHumiditySensor |
  C.HasIlluminationSensor |
  C.HasMotionSensor;

/**
 * 32 + 256 + 512 = 800.
 */
const POWER_MANAGEMENT = C.HasBluetooth | C.CanAddEchonetLitePowerManagementDevice | C.CanAddWiSunSmartMeter;

/**
 * The `Record` type makes the compiler demand an entry for a new model. Bits are joined with OR,
 * so naming one twice changes nothing, whereas addition would carry into the next bit.
 */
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

/** A hub needs this capability to host an appliance of the type. */
const REQUIREMENTS: Record<ApplianceOrGroupType, number> = {
  AC: C.CanAddIRAppliance,
  IR: C.CanAddIRAppliance,
  LIGHT: C.CanAddIRAppliance,
  TV: C.CanAddIRAppliance,
  LIGHT_PROJECTOR: C.CanAddIRAppliance,
  QRIO_LOCK: C.CanAddMorninAndQrioAppliance,
  MORNIN_PLUS: C.CanAddMorninAndQrioAppliance,
  BLE_SESAME_BOT: C.CanAddBLEMacroAppliance,
  BLE_SESAME5: C.CanAddBLEMacroAppliance,
  BLE_PRIVATE: C.CanAddBLEMacroAppliance,
  EL_SMART_METER: C.CanAddWiSunSmartMeter,
  EL_STORAGE_BATTERY: C.CanAddEchonetLitePowerManagementDevice,
  EL_SOLAR_POWER: C.CanAddEchonetLitePowerManagementDevice,
  EL_EVCD: C.CanAddEchonetLitePowerManagementDevice,
  EL_POWER_DIST_METER: C.CanAddEchonetLitePowerManagementDevice,
  EL_ELECTRIC_WATER_HEATER: C.CanAddEchonetLitePowerManagementDevice,
  EL_FUEL_CELL: C.CanAddEchonetLitePowerManagementDevice,
  EL_INSTANTANEOUS_WATER_HEATER: C.CanAddEchonetLitePowerManagementDevice,
  EL_ENE_FARM: C.CanAddEchonetLitePowerManagementDevice,
};

/**
 * `Object.hasOwn` ignores inherited keys; with a plain index, `toString` would yield a function in
 * place of bits. The type guard also lets the lookup below take any string.
 */
const isKnown = (type: string): type is ApplianceOrGroupType => Object.hasOwn(REQUIREMENTS, type);

/** A type that this version doesn't know gives 0, which no hub matches. */
export const applianceTypeRequirementDeviceCapability = (applianceType: string): number =>
  isKnown(applianceType) ? REQUIREMENTS[applianceType] : C.Uninitialized;
