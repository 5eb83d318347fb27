import { modals, type RootRoute } from "@/navigation/rootRoutes";
import { lazyStack } from "@/ui/stack/lazyStack";

export const controlRoutes: RootRoute[] = [
  ...modals({
    RootWidgetReorder: lazyStack(() => import("./widgets/WidgetReorderStackScreen")),
    RootControlAC: lazyStack(() => import("./aircon/ControlACStackScreen"), { ahead: true }),
    RootControlIR: lazyStack(() => import("./remotes/ControlIRStackScreen"), { ahead: true }),
    RootControlTV: lazyStack(() => import("./remotes/ControlTVStackScreen"), { ahead: true }),
    RootControlLight: lazyStack(() => import("./remotes/ControlLightStackScreen"), { ahead: true }),
    RootControlLightProjector: lazyStack(() => import("./remotes/ControlLightProjectorStackScreen"), {
      ahead: true,
    }),
    RootAddScene: lazyStack(() => import("./scenes/AddSceneStackScreen"), { ahead: true }),
    RootTutorialScene: lazyStack(() => import("./scenes/AddSceneStackScreen"), { ahead: true }),
    RootEditScene: lazyStack(() => import("./scenes/EditSceneStackScreen"), { ahead: true }),
  }),
];

/** The tab bar shows this stack first, so it is not loaded on demand. */
export { ControlStackScreen } from "./tab/ControlStackScreen";
