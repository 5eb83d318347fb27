import { cards, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyStack } from "@/ui/stack/lazyStack";

const editors = lazyStack(() => import("./EnergyAutomationStack"));

/** Each of these opens the same stack, with its own editor as the first screen. */
export const energyAutomationRoutes: RootRoute[] = cards({
  AutomationJepx: editors,
  AutomationEVCD: editors,
  AutomationEcoCute: editors,
  AutomationStorageBattery: editors,
  AutomationJepxNotification: editors,
});

/** The stacks of other subsystems host these screens. */
export const energyAutomationScreens: HostedScreens = {};
