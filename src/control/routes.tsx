import { NotYetStack } from "@/app/shared/NotYetStack";
import { lazyStack, modals, type RootRoute } from "@/navigation/rootRoutes";

export const controlRoutes: RootRoute[] = [
  ...modals({
    RootWidgetReorder: NotYetStack,
    RootControlAC: lazyStack(() => import("./aircon/ControlACStackScreen")),
    RootControlIR: NotYetStack,
    RootControlTV: NotYetStack,
    RootControlLight: NotYetStack,
    RootControlLightProjector: NotYetStack,
    RootAddScene: NotYetStack,
    RootTutorialScene: NotYetStack,
    RootEditScene: NotYetStack,
  }),
];

/** What the tab bar shows first, so it is not loaded on demand. */
export { ControlStackScreen } from "./tab/ControlStackScreen";
