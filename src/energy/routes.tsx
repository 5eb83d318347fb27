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

/** The tab bar shows this stack. */
export const EnergyThumbnailStackScreen = lazyStack(() => import("./stacks/EnergyThumbnailStackScreen"), {
  ahead: true,
});

/** The stacks of other subsystems host these screens. */
export const energyScreens: HostedScreens = {};
