import type { RootRoute } from "@/navigation/rootRoutes";

export const energyAutomationRoutes: RootRoute[] = [];
