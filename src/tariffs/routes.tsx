import { NotYetStack } from "@/app/shared/NotYetStack";
import { cards, modals, type RootRoute } from "@/navigation/rootRoutes";

export const tariffsRoutes: RootRoute[] = [
  ...modals({
    RootIntroduceAutoEco: NotYetStack,
    RootAutoEcoSetting: NotYetStack,
  }),
  ...cards({
    RootSaveEnergy: NotYetStack,
  }),
];
