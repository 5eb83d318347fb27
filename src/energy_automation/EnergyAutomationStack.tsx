/*
 * Ties the route names of energy automation to their screens, titles and header settings in one
 * card stack. The screens reach each other by these names and pass their data as route params,
 * from which some titles are worked out. The market-linked, charger, battery, water heater and
 * notification screens all sit side by side here.
 */
import { i18n } from "@/i18n";
import { notificationDirectionName } from "@/model/energyAutomation";
import { screenOf } from "@/navigation/screens";
import { createStack } from "@/ui/stack";

import { AutomationEnergyEcoCuteAdvancedScreen } from "./ecocute/AutomationEnergyEcoCuteAdvancedScreen";
import { AutomationEnergyEcoCuteConditionScreen } from "./ecocute/AutomationEnergyEcoCuteConditionScreen";
import { AutomationEnergyEcoCuteScreen } from "./ecocute/AutomationEnergyEcoCuteScreen";
import { StepScreen } from "./ecocute/wizard/StepScreen";
import { AutomationEnergyEVCDScreen } from "./evcd/AutomationEnergyEVCDScreen";
import { AutomationEnergyJepxSemScreen } from "./market_linked/AutomationEnergyJepxSemScreen";
import { SettingsMarketNotificationScreen } from "./notifications/SettingsMarketNotificationScreen";
import { SettingsMarketNotificationTargetScreen } from "./notifications/SettingsMarketNotificationTargetScreen";
import { AutomationStorageBatteryScreen } from "./storage_battery/AutomationStorageBatteryScreen";

/**
 * The keys are the names that `navigate` is called with, so renaming one means changing its
 * callers too. The step wizard has no left button or back gesture from the stack, because it puts
 * its own button in the header and moves back one step at a time.
 */
export default createStack(
  {
    AutomationEnergyJepxSem: {
      screen: AutomationEnergyJepxSemScreen,
      title: "Market Linked Automation for AC",
      titleLines: 2,
    },
    AutomationEnergyEVCD: {
      screen: AutomationEnergyEVCDScreen,
      // A missing nickname gives an empty title.
      title: ({ automationEVCD }) => automationEVCD.appliance.nickname ?? "",
    },
    AutomationEnergyStorageBattery: {
      screen: AutomationStorageBatteryScreen,
      title: "Market Linked Automation for battery",
      titleLines: 2,
    },
    AutomationEnergyEcoCute: {
      screen: AutomationEnergyEcoCuteScreen,
      // The title comes from the automation in the route params, not from the edits the screen
      // holds in its own state.
      title: ({ automationEcoCute }) => automationEcoCute.appliance.nickname ?? "",
    },
    AutomationEnergyEcoCuteAdvanced: {
      screen: AutomationEnergyEcoCuteAdvancedScreen,
      title: "Advanced Settings",
    },
    AutomationEnergyEcoCuteCondition: { screen: AutomationEnergyEcoCuteConditionScreen, title: "EcoCute" },
    AutomationEcoCuteStep: {
      screen: StepScreen,
      header: "sand",
      left: "none",
      options: { gestureEnabled: false },
    },
    SettingsMarketNotification: {
      screen: SettingsMarketNotificationScreen,
      title: "Market linked notifications",
      buttonPlacement: "1Left",
    },
    SettingsMarketNotificationTarget: {
      screen: SettingsMarketNotificationTargetScreen,
      // `||` rather than `??` lets an empty direction name fall back to the general title too.
      title: ({ jepxNotification }) =>
        notificationDirectionName(jepxNotification.direction) || i18n.t("Market linked notifications"),
    },
    HomeElectricityArea: { screen: screenOf("HomeElectricityArea"), title: "Area" },
    SettingsHomeTownGuide: { stack: screenOf("SettingsHomeTownGuide") },
  },
  { kind: "card" },
);
