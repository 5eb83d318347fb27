import { NotYetStack } from "@/app/shared/NotYetStack";
import { cards, modals, type RootRoute } from "@/navigation/rootRoutes";

export const energyRoutes: RootRoute[] = [
  ...modals({
    RootHomeElectricityArea: NotYetStack,
  }),
  ...cards({
    RootEnergy: NotYetStack,
    RootEnergyAll: NotYetStack,
  }),
];

/** What the tab bar shows. */
export const EnergyThumbnailStackScreen = NotYetStack;
