import { NotYetStack } from "@/app/shared/NotYetStack";
import { lazyStack, modals, type RootRoute } from "@/navigation/rootRoutes";

import { readyStack } from "./shared/readyStack";

export const controlRoutes: RootRoute[] = [
  ...modals({
    RootWidgetReorder: lazyStack(() => import("./widgets/WidgetReorderStackScreen")),
    RootControlAC: readyStack(() => import("./aircon/ControlACStackScreen")),
    RootControlIR: readyStack(() => import("./remotes/ControlIRStackScreen")),
    RootControlTV: readyStack(() => import("./remotes/ControlTVStackScreen")),
    RootControlLight: readyStack(() => import("./remotes/ControlLightStackScreen")),
    RootControlLightProjector: readyStack(() => import("./remotes/ControlLightProjectorStackScreen")),
    RootAddScene: NotYetStack,
    RootTutorialScene: NotYetStack,
    RootEditScene: NotYetStack,
  }),
];

/** What the tab bar shows first, so it is not loaded on demand. */
export { ControlStackScreen } from "./tab/ControlStackScreen";
