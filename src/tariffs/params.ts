import type { ElectricityPlan } from "@/api/operations/energyData";
import type { ApplianceAirCon, ApplianceStorageBattery, SmartEcoMode } from "@/model/appliance";
import type { Device } from "@/model/device";

import type { Area, ManualPlanSetting, Retailer } from "./rate_plans/planForm";

interface ManualSettingParams {
  manualSetting: ManualPlanSetting | undefined;
  setManualSetting: (setting: ManualPlanSetting) => void;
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
    EnergyPriceCompanyList: ManualSettingParams & {
      data: Retailer[];
      retailer: Retailer | undefined;
      setRetailer: (retailer: Retailer) => void;
    };
    EnergyPriceCompanyPlanList: ManualSettingParams & {
      data: ElectricityPlan[];
      /** The retailer is given by its name. */
      retailer: string;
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
