import { NotYetStack } from "@/app/shared/NotYetStack";
import { modals, type RootRoute } from "@/navigation/rootRoutes";

export const controlRoutes: RootRoute[] = [
  ...modals({
    RootWidgetReorder: NotYetStack,
    RootControlAC: NotYetStack,
    RootControlIR: NotYetStack,
    RootControlTV: NotYetStack,
    RootControlLight: NotYetStack,
    RootControlLightProjector: NotYetStack,
    RootAddScene: NotYetStack,
    RootTutorialScene: NotYetStack,
    RootEditScene: NotYetStack,
  }),
];
