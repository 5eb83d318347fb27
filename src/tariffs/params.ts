import type { ElectricityPlan, ElectricityRetailer } from "@/api/operations/energyData";
import type { ApplianceAirCon, ApplianceStorageBattery, SmartEcoMode } from "@/model/appliance";
import type { Device } from "@/model/device";

import type { Area, ManualPlanSetting, Retailer } from "./rate_plans/planForm";

interface ManualSettingParams {
  manualSetting: ManualPlanSetting | undefined;
  setManualSetting: (setting: ManualPlanSetting) => void;
}

export interface CatalogueParams {
  area: number | undefined;
  /** The area's catalogue is absent until it has loaded. */
  data: ElectricityRetailer[] | undefined;
}

declare module "@/navigation/params" {
  interface ScreenParams {
    RootIntroduceAutoEco: ScreenTarget<"IntroduceAutoEco">;
    IntroduceAutoEco: { appliance: ApplianceAirCon };
    IntroduceAutoEcoSelectEnergySavingIntensity: { appliance: ApplianceAirCon };
    RootAutoEcoSetting: ScreenTarget<"AutoEcoSetting">;
    AutoEcoSetting: { appliance: ApplianceAirCon };
    RootSaveEnergy: ScreenTarget<"SaveEnergy"> | undefined;
    SaveEnergy: undefined;
    SaveEnergyDetail: undefined;

    RootEnergyPriceSetting: ScreenTarget<"EnergyPriceSetting">;
    /** `hasToGrid` is true when the hub has measured sold energy. */
    EnergyPriceSetting: { device: Device; hasToGrid?: boolean };
    EnergyBuyingPriceSetting: { device: Device };
    EnergySellingPriceSetting: { device: Device };
    EnergyPriceSettingAreaScreen: { initialArea: number | undefined; setArea: (area: Area) => void };
    EnergyPriceCompanyList: ManualSettingParams &
      CatalogueParams & {
        retailer: Retailer | undefined;
        setRetailer: (retailer: Retailer) => void;
      };
    EnergyPriceCompanyPlanList: ManualSettingParams &
      CatalogueParams & {
        retailer: Retailer | undefined;
        plan: ElectricityPlan | undefined;
        setPlan: (plan: ElectricityPlan) => void;
      };
    EnergyPriceCustomEdit: Pick<ManualSettingParams, "setManualSetting"> & {
      initialManualSetting: Partial<ManualPlanSetting>;
    };

    ControlBatterySetting: { appliance: ApplianceStorageBattery };
    ControlBatterySettingStep: { smartEcoMode?: Partial<SmartEcoMode>; previousScreen: string };
  }
}
