import { modals, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyScreen, lazyStack } from "@/ui/stack/lazyStack";

export const homesRoutes: RootRoute[] = modals({
  RootJoinHome: lazyStack(() => import("./invitation/JoinHomeStackScreen")),
});

/** What the stacks of other subsystems hold. */
export const homesScreens: HostedScreens = {
  HomeElectricityArea: lazyScreen(
    async () => (await import("./area/HomeElectricityAreaScreen")).HomeElectricityAreaScreen,
  ),
  SettingsHomeTownGuide: lazyStack(() => import("./town/SettingsHomeTownStackScreen")),
};
