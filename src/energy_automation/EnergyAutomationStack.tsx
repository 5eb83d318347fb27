import { i18n, type TextKey } from "@/i18n";
import { notificationDirectionName } from "@/model/energyAutomation";
import { screenOf } from "@/navigation/screens";
import { HeaderTitle } from "@/ui/header";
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

/** On one line a small phone would cut off the last word, which tells two of the editors apart. */
const LongTitle = ({ text }: { text: TextKey }) => (
  <HeaderTitle buttonPlacement="1Left1Right" numberOfLines={2} title={i18n.t(text)} />
);

export default createStack(
  {
    AutomationEnergyJepxSem: {
      screen: AutomationEnergyJepxSemScreen,
      title: () => <LongTitle text="Market Linked Automation for AC" />,
    },
    AutomationEnergyEVCD: {
      screen: AutomationEnergyEVCDScreen,
      title: ({ automationEVCD }) => automationEVCD.appliance.nickname ?? "",
    },
    AutomationEnergyStorageBattery: {
      screen: AutomationStorageBatteryScreen,
      title: () => <LongTitle text="Market Linked Automation for battery" />,
    },
    AutomationEnergyEcoCute: {
      screen: AutomationEnergyEcoCuteScreen,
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
      title: ({ jepxNotification }) =>
        notificationDirectionName(jepxNotification.direction) || i18n.t("Market linked notifications"),
    },
    HomeElectricityArea: { screen: screenOf("HomeElectricityArea"), title: "Area" },
    SettingsHomeTownGuide: { stack: screenOf("SettingsHomeTownGuide") },
  },
  { kind: "card" },
);
