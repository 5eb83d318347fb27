import { NotYetStack } from "@/app/shared/NotYetStack";
import { modals, type RootRoute } from "@/navigation/rootRoutes";

export const homesRoutes: RootRoute[] = [
  ...modals({
    RootJoinHome: NotYetStack,
  }),
];
