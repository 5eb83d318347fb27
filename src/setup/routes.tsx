import { NotYetStack } from "@/app/shared/NotYetStack";
import { modals, type RootRoute } from "@/navigation/rootRoutes";

export const setupRoutes: RootRoute[] = [
  ...modals({
    RootSelectOvra: NotYetStack,
    UpdateFirmwareWithStream: NotYetStack,
  }),
];
