import { openEditAppliance } from "@/appliance_setup/shared/openers";
import {
  type ApplianceBase,
  type ApplianceGroupBase,
  type ApplianceOrGroupType,
  ApplianceStorageBatteryModelType,
} from "@/model/appliance";
import { openIn } from "@/navigation/go";

type ApplianceOrGroup = ApplianceBase | ApplianceGroupBase;

const named = ({ id, nickname }: ApplianceOrGroup) => ({ applianceId: id, applianceNickname: nickname });

/** Appliances that only measure have no control screen. */
const opensNothing = () => {};

const OPENERS: {
  [Type in ApplianceOrGroupType]: (appliance: Extract<ApplianceOrGroup, { type: Type }>) => void;
} = {
  AC: (appliance) => openIn("RootControlAC", "ControlAC", { appliance }),
  IR: (appliance) => openIn("RootControlIR", "ControlIR", named(appliance)),
  TV: (appliance) => openIn("RootControlTV", "ControlTV", named(appliance)),
  LIGHT: (appliance) => openIn("RootControlLight", "ControlLight", named(appliance)),
  LIGHT_PROJECTOR: (appliance) =>
    openIn("RootControlLightProjector", "ControlLightProjector", named(appliance)),
  EL_STORAGE_BATTERY: (appliance) =>
    appliance.getModelType() === ApplianceStorageBatteryModelType.EliiyPower
      ? openIn("RootControlEliiyPower", "ControlEliiyPower", named(appliance))
      : openIn("RootControlBattery", "ControlBattery", named(appliance)),
  EL_EVCD: (appliance) => openIn("RootControlEVCD", "ControlEVCD", named(appliance)),
  EL_ELECTRIC_WATER_HEATER: (appliance) =>
    openIn("RootControlElectricWaterHeater", "ControlElectricWaterHeaterScreen", named(appliance)),
  EL_INSTANTANEOUS_WATER_HEATER: (appliance) =>
    openIn("RootControlInstantaneousWaterHeater", "ControlInstantaneousWaterHeater", named(appliance)),
  EL_ENE_FARM: (appliance) => openIn("RootControlEneFarm", "ControlEneFarmScreen", named(appliance)),
  EL_SMART_METER: opensNothing,
  EL_SOLAR_POWER: opensNothing,
  EL_POWER_DIST_METER: opensNothing,
  EL_FUEL_CELL: opensNothing,
  MORNIN_PLUS: ({ id, nickname }) =>
    openIn("RootControlZarovuRoru", "ControlZarovuRoru", { applianceId: id, nickname }),
  QRIO_LOCK: ({ id, nickname }) => openIn("RootControlQrio", "ControlQrio", { applianceId: id, nickname }),
  BLE_SESAME5: (appliance) => openIn("RootControlSesame5", "ControlSesame5", named(appliance)),
  BLE_SESAME_BOT: (appliance) => openIn("RootControlSesameBot", "ControlSesameBot", named(appliance)),
  BLE_PRIVATE: (appliance) => openIn("RootControlBlePrivate", "ControlBlePrivate", named(appliance)),
};

export function openAppliance(appliance: ApplianceOrGroup): void {
  const open = OPENERS[appliance.type] as (opened: ApplianceOrGroup) => void;
  open(appliance);
}

export const editAppliance = ({ id }: ApplianceOrGroup): void => openEditAppliance(id);
