import type { ComponentType } from "react";

/** A route's group decides its transition. */
export type RootRouteGroup = "tabs" | "modal" | "fade" | "card" | "signIn" | "serverMessage";

export interface RootRoute {
  name: string;
  group: RootRouteGroup;
  component: ComponentType;
}

export const modals = (stacks: Record<string, ComponentType>): RootRoute[] => inGroup("modal", stacks);
export const cards = (stacks: Record<string, ComponentType>): RootRoute[] => inGroup("card", stacks);

const inGroup = (group: RootRouteGroup, stacks: Record<string, ComponentType>): RootRoute[] =>
  Object.entries(stacks).map(([name, component]) => ({ name, group, component }));
