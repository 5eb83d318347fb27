import { screenOf } from "@/navigation/screens";
import { createStack, lazyScreen, type Rows } from "@/ui/stack";

import { actionRows } from "../actions/actionRows";
import { triggerRows } from "../triggers/triggerRows";
import { AutomationIntervalLevelListScreen, HomeStaySettingScreen } from "./conditionScreens";
import { AutomationsNewScreen, AutomationsSharedScreen, AutomationsUpdateScreen } from "./formScreens";

const rows = {
  AutomationNew: { screen: AutomationsNewScreen, title: "New Automation" },
  AutomationUpdate: { screen: AutomationsUpdateScreen, title: "Edit Automation" },
  AutomationShared: { screen: AutomationsSharedScreen, title: "Add automation" },
  HomeStaySetting: { screen: HomeStaySettingScreen, title: "Stay-at-home Setting" },
  AutomationIntervalLevelList: { screen: AutomationIntervalLevelListScreen, title: "Interval" },
  ...triggerRows,
  ...actionRows,
  SetupTutorial: { screen: screenOf("SetupTutorial"), header: "sand" },
  AutomationHowItWorks: {
    screen: lazyScreen(
      async () => (await import("../guides/AutomationHowItWorksScreen")).AutomationHowItWorksScreen,
    ),
    title: "HOW_IT_WORKS",
  },
} satisfies Rows;

/** The Automations tab opens the editor from the side, the Discover tab from below. */
export const EditorCardStack = createStack(rows, { kind: "card" });
export const EditorSheetStack = createStack(rows);
