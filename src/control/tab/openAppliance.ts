import {
  type ApplianceBase,
  type ApplianceGroupBase,
  ApplianceStorageBatteryModelType,
} from "@/model/appliance";
import { RouteName } from "@/navigation/routeNames";

import { openInRoot, type Target } from "./openInRoot";

export type ApplianceOrGroup = ApplianceBase | ApplianceGroupBase;

/** The control screen of an appliance; none for those that only measure. */
export function controlScreenOf(appliance: ApplianceOrGroup): Target | undefined {
  const { id: applianceId, nickname } = appliance;
  const named = { applianceId, applianceNickname: nickname };
  switch (appliance.type) {
    case "AC":
      return ["RootControlAC", RouteName.ControlAC, { appliance }];
    case "IR":
      return ["RootControlIR", RouteName.ControlIR, named];
    case "TV":
      return ["RootControlTV", RouteName.ControlTV, { ...named, edit: false }];
    case "LIGHT":
      return ["RootControlLight", RouteName.ControlLight, { ...named, edit: false }];
    case "LIGHT_PROJECTOR":
      return ["RootControlLightProjector", RouteName.ControlLightProjector, named];
    case "MORNIN_PLUS":
      return ["RootControlZarovuRoru", RouteName.ControlZarovuRoru, { applianceId, nickname }];
    case "QRIO_LOCK":
      return ["RootControlQrio", RouteName.ControlQrio, { applianceId, nickname }];
    case "BLE_SESAME_BOT":
      return ["RootControlSesameBot", RouteName.ControlSesameBot, named];
    case "BLE_SESAME5":
      return ["RootControlSesame5", RouteName.ControlSesame5, named];
    case "BLE_PRIVATE":
      return ["RootControlBlePrivate", RouteName.ControlBlePrivate, named];
    case "EL_STORAGE_BATTERY":
      return appliance.getModelType() === ApplianceStorageBatteryModelType.EliiyPower
        ? ["RootControlEliiyPower", RouteName.ControlEliiyPower, named]
        : ["RootControlBattery", RouteName.ControlBattery, named];
    case "EL_EVCD":
      return ["RootControlEVCD", RouteName.ControlEVCD, named];
    case "EL_ELECTRIC_WATER_HEATER":
      return ["RootControlElectricWaterHeater", RouteName.ControlElectricWaterHeater, named];
    case "EL_INSTANTANEOUS_WATER_HEATER":
      return ["RootControlInstantaneousWaterHeater", RouteName.ControlInstantaneousWaterHeater, named];
    case "EL_ENE_FARM":
      return ["RootControlEneFarm", RouteName.ControlEneFarm, named];
    default:
      return undefined;
  }
}

export function openAppliance(appliance: ApplianceOrGroup): void {
  const target = controlScreenOf(appliance);
  if (target) openInRoot(...target);
}

export const editAppliance = ({ id }: ApplianceOrGroup): void =>
  openInRoot("RootEditAppliance", RouteName.EditAppliance, { applianceId: id });
