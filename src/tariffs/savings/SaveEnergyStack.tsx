/*
 * Registers the savings summary, its detail and the Auto Eco setting as one stack of cards. The
 * route keys must match the names that SaveEnergyScreen passes to navigate.
 */
import { createStack } from "@/ui/stack";

import { AutoEcoSettingScreen } from "../auto_eco/AutoEcoSettingScreen";
import { SaveEnergyDetailScreen } from "./SaveEnergyDetailScreen";
import { SaveEnergyScreen } from "./SaveEnergyScreen";

export default createStack(
  {
    SaveEnergy: { screen: SaveEnergyScreen, title: "Amount of Energy Saved" },
    SaveEnergyDetail: { screen: SaveEnergyDetailScreen, title: "Amount of Energy Saved" },
    AutoEcoSetting: { screen: AutoEcoSettingScreen, title: "Auto Eco function" },
  },
  { kind: "card" },
);
