/*
 * Registers the stack for joining a home as a modal root route, and offers the electricity area
 * screen and the weather region stack to other stacks, each behind a dynamic import.
 */
import { modals, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyScreen, lazyStack } from "@/ui/stack/lazyStack";

export const homesRoutes: RootRoute[] = modals({
  RootJoinHome: lazyStack(() => import("./invitation/JoinHomeStackScreen")),
});

/** The stacks of other subsystems host these screens. */
export const homesScreens: HostedScreens = {
  HomeElectricityArea: lazyScreen(
    async () => (await import("./area/HomeElectricityAreaScreen")).HomeElectricityAreaScreen,
  ),
  SettingsHomeTownGuide: lazyStack(() => import("./town/SettingsHomeTownStackScreen")),
};
