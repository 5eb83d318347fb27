import { cards, modals, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyScreen, lazyStack } from "@/ui/stack/lazyStack";

export const tariffsRoutes: RootRoute[] = [
  ...modals({
    RootIntroduceAutoEco: lazyStack(() => import("./auto_eco/introduction/IntroduceAutoEcoStack")),
    RootAutoEcoSetting: lazyStack(() => import("./auto_eco/AutoEcoSettingStack")),
  }),
  ...cards({
    RootSaveEnergy: lazyStack(() => import("./savings/SaveEnergyStack")),
    RootEnergyPriceSetting: lazyStack(() => import("./rate_plans/RatePlanStack")),
  }),
];

const tutorials = () => import("./smart_eco_mode/tutorial/tutorialScreens");

/** The stacks of other subsystems host these screens. */
export const tariffsScreens: HostedScreens = {
  ControlACSetting: lazyScreen(
    async () => (await import("./smart_eco_mode/ControlACSettingScreen")).ControlACSettingScreen,
  ),
  ControlACSettingStep: lazyScreen(async () => (await tutorials()).ControlACSettingStepScreen),
  ControlBatterySetting: lazyScreen(
    async () => (await import("./smart_eco_mode/ControlBatterySettingScreen")).ControlBatterySettingScreen,
  ),
  ControlBatterySettingStep: lazyScreen(async () => (await tutorials()).ControlBatterySettingStepScreen),
};
