import { cards, modals, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyStack } from "@/ui/stack/lazyStack";

const EnergyStackScreen = lazyStack(() => import("./stacks/EnergyStackScreen"), { ahead: true });

export const energyRoutes: RootRoute[] = [
  ...modals({
    RootHomeElectricityArea: lazyStack(() => import("./stacks/HomeElectricityAreaStackScreen")),
  }),
  ...cards({
    RootEnergy: EnergyStackScreen,
    RootEnergyAll: EnergyStackScreen,
  }),
];

/** What the tab bar shows. */
export const EnergyThumbnailStackScreen = lazyStack(() => import("./stacks/EnergyThumbnailStackScreen"), {
  ahead: true,
});

/** What the stacks of other subsystems hold. */
export const energyScreens: HostedScreens = {};
