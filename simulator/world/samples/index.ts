// The households are built from these samples, one for every kind of record, and tests read them too. They
// share their hubs and appliances, so whoever changes one must work on a copy.

import type { ApplianceType } from "@/model/appliance";

import type { Appliance } from "../records";
import * as airConditioners from "./airConditioners";
import * as energyAppliances from "./energyAppliances";
import * as partnerDevices from "./partnerDevices";
import * as remotes from "./remotes";

export { automationActions, referenceTo, sceneActions } from "./actions";
export { automations, recommendation } from "./automations";
export { devices } from "./devices";
export { energyAutomations, priceNotifications } from "./energyAutomations";
export { widgets } from "./widgets";
export * as scenes from "./scenes";
export { airConditioners, energyAppliances, partnerDevices, remotes };

/** There is one appliance of each type. */
export const appliances = {
  AC: airConditioners.livingRoomAirConditioner,
  TV: remotes.livingRoomTv,
  LIGHT: remotes.livingRoomLight,
  LIGHT_PROJECTOR: remotes.bedroomProjector,
  IR: remotes.livingRoomFan,
  EL_STORAGE_BATTERY: energyAppliances.storageBattery,
  EL_SOLAR_POWER: energyAppliances.solarPower,
  EL_SMART_METER: energyAppliances.smartMeter,
  EL_EVCD: energyAppliances.carCharger,
  EL_POWER_DIST_METER: energyAppliances.distributionBoard,
  EL_ELECTRIC_WATER_HEATER: energyAppliances.ecoCute,
  EL_FUEL_CELL: energyAppliances.fuelCell,
  EL_INSTANTANEOUS_WATER_HEATER: energyAppliances.gasWaterHeater,
  MORNIN_PLUS: partnerDevices.curtain,
  QRIO_LOCK: partnerDevices.frontDoor,
  BLE_SESAME_BOT: partnerDevices.coffeeMachine,
  BLE_SESAME5: partnerDevices.backDoor,
  BLE_PRIVATE: partnerDevices.deskLamp,
} satisfies Record<ApplianceType, Appliance>;

export const applianceGroup = energyAppliances.eneFarm;
