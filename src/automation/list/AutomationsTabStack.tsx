import { SettingIconButton } from "@/ui/bound";
import { HomeSwitcher } from "@/ui/bound/HomeSwitcher";
import { createStack, lazyScreen } from "@/ui/stack";

import { AutomationsScreen } from "./AutomationsScreen";

export default createStack(
  {
    Automations: {
      screen: AutomationsScreen,
      header: "page",
      left: <HomeSwitcher />,
      right: () => <SettingIconButton />,
    },
    AutomationHeatstrokeAlertUpdate: {
      screen: lazyScreen(
        async () =>
          (await import("../heatstroke/AutomationHeatstrokeAlertUpdateScreen"))
            .AutomationHeatstrokeAlertUpdateScreen,
      ),
      title: ({ automation }) => automation.name ?? "",
    },
    HomeStaySetting: {
      screen: lazyScreen(async () => (await import("../editor/conditionScreens")).HomeStaySettingScreen),
      title: "Stay-at-home Setting",
    },
  },
  { kind: "card" },
);
