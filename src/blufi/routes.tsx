import type { RootRoute } from "@/navigation/rootRoutes";

export const blufiRoutes: RootRoute[] = [];
