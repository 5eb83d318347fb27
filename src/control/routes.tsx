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
    RootAddScene: readyStack(() => import("./scenes/AddSceneStackScreen")),
    RootTutorialScene: readyStack(() => import("./scenes/AddSceneStackScreen")),
    RootEditScene: readyStack(() => import("./scenes/EditSceneStackScreen")),
  }),
];

/** What the tab bar shows first, so it is not loaded on demand. */
export { ControlStackScreen } from "./tab/ControlStackScreen";
