import { createStack } from "@/ui/stack";

import { EnergyBuyingPriceSettingScreen } from "./EnergyBuyingPriceSettingScreen";
import { EnergyPriceSettingScreen } from "./EnergyPriceSettingScreen";
import { EnergySellingPriceSettingScreen } from "./EnergySellingPriceSettingScreen";
import {
  EnergyPriceCompanyListScreen,
  EnergyPriceCompanyPlanListScreen,
  EnergyPriceSettingAreaScreen,
} from "./listScreens";
import { EnergyPriceManualSettingScreen } from "./manual/EnergyPriceManualSettingScreen";

export default createStack(
  {
    EnergyPriceSetting: { screen: EnergyPriceSettingScreen, title: "Rate Setting" },
    EnergyBuyingPriceSetting: { screen: EnergyBuyingPriceSettingScreen, title: "Select Rate Plan" },
    EnergySellingPriceSetting: { screen: EnergySellingPriceSettingScreen, title: "Selling Rate" },
    EnergyPriceSettingAreaScreen: { screen: EnergyPriceSettingAreaScreen, title: "Select Area" },
    EnergyPriceCompanyList: { screen: EnergyPriceCompanyListScreen, title: "Select Power Company" },
    EnergyPriceCompanyPlanList: { screen: EnergyPriceCompanyPlanListScreen, title: "Select Rate Plan" },
    EnergyPriceCustomEdit: { screen: EnergyPriceManualSettingScreen, title: "Set Up Manually" },
  },
  { kind: "card" },
);
