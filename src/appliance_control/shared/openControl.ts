import {
  type ApplianceBase,
  type ApplianceGroupBase,
  ApplianceStorageBatteryModelType,
} from "@/model/appliance";
import { openIn } from "@/navigation/go";

/** Opens the screen of an ECHONET Lite appliance or a partner's device. Those that only measure have none. */
export function openControl(appliance: ApplianceBase | ApplianceGroupBase): void {
  const { id: applianceId, nickname } = appliance;
  const named = { applianceId, applianceNickname: nickname };
  switch (appliance.type) {
    case "EL_STORAGE_BATTERY":
      return appliance.getModelType() === ApplianceStorageBatteryModelType.EliiyPower
        ? openIn("RootControlEliiyPower", "ControlEliiyPower", named)
        : openIn("RootControlBattery", "ControlBattery", named);
    case "EL_EVCD":
      return openIn("RootControlEVCD", "ControlEVCD", named);
    case "EL_ELECTRIC_WATER_HEATER":
      return openIn("RootControlElectricWaterHeater", "ControlElectricWaterHeaterScreen", named);
    case "EL_INSTANTANEOUS_WATER_HEATER":
      return openIn("RootControlInstantaneousWaterHeater", "ControlInstantaneousWaterHeater", named);
    case "EL_ENE_FARM":
      return openIn("RootControlEneFarm", "ControlEneFarmScreen", named);
    case "MORNIN_PLUS":
      return openIn("RootControlZarovuRoru", "ControlZarovuRoru", { applianceId, nickname });
    case "QRIO_LOCK":
      return openIn("RootControlQrio", "ControlQrio", { applianceId, nickname });
    case "BLE_SESAME5":
      return openIn("RootControlSesame5", "ControlSesame5", named);
    case "BLE_SESAME_BOT":
      return openIn("RootControlSesameBot", "ControlSesameBot", named);
    case "BLE_PRIVATE":
      return openIn("RootControlBlePrivate", "ControlBlePrivate", named);
    default:
      return;
  }
}
