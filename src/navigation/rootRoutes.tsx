/*
 * Turns tables of stacks, keyed by route name, into flat lists of root routes, each tagged with
 * its group.
 */
import type { ComponentType } from "react";

import type { ScreenName } from "./params";

/** A route's group decides its transition. */
export type RootRouteGroup = "tabs" | "modal" | "fade" | "card" | "signIn" | "serverMessage";

export interface RootRoute {
  name: string;
  group: RootRouteGroup;
  component: ComponentType;
}

type Stacks = { [Name in ScreenName]?: ComponentType };

export const modals = (stacks: Stacks): RootRoute[] => inGroup("modal", stacks);
export const cards = (stacks: Stacks): RootRoute[] => inGroup("card", stacks);

/**
 * The two functions above use this constant before it is set, so calling them while this module
 * still loads would throw.
 */
const inGroup = (group: RootRouteGroup, stacks: Stacks): RootRoute[] =>
  Object.entries(stacks).map(([name, component]) => ({ name, group, component }));
