import {
  mdiAirPurifier,
  mdiBluetooth,
  mdiCeilingLightOutline,
  mdiHeatPumpOutline,
  mdiHeatingCoil,
  mdiLockOutline,
  mdiMeterElectricOutline,
  mdiPowerPlugOutline,
  mdiRobotVacuum,
  mdiTelevision,
} from "@mdi/js";

import { IconName } from "@/model/iconNames";

import * as outlines from "./outlines";

export const appliances = {
  [IconName.ApplianceBLE]: mdiBluetooth,
  [IconName.ApplianceBattery]: outlines.homeBattery,
  [IconName.ApplianceCleaner]: mdiRobotVacuum,
  [IconName.ApplianceEQ]: mdiHeatPumpOutline,
  [IconName.ApplianceCurtain]: outlines.openCurtains,
  [IconName.ApplianceEVCD]: outlines.carCharger,
  [IconName.ApplianceEnefarm]: outlines.fuelCell,
  [IconName.ApplianceFloorHeating]: mdiHeatingCoil,
  [IconName.ApplianceHumidifier]: mdiAirPurifier,
  [IconName.ApplianceLight]: mdiCeilingLightOutline,
  [IconName.ApplianceLock]: mdiLockOutline,
  [IconName.AppliancePlug]: mdiPowerPlugOutline,
  [IconName.ApplianceSesameBot]: outlines.buttonPusher,
  [IconName.ApplianceSmartMeter]: mdiMeterElectricOutline,
  [IconName.ApplianceSolar]: outlines.solarPanel,
  [IconName.ApplianceTV]: mdiTelevision,
  [IconName.Press]: outlines.press,
  [IconName.Projector]: outlines.projector,
  [IconName.WaterHeater]: outlines.waterHeater,
};
