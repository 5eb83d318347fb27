import { type ComponentType, lazy, Suspense } from "react";

/** How a route of the root stack comes on the screen. */
export type RootRouteGroup = "tabs" | "modal" | "fade" | "card" | "signIn" | "serverMessage";

export interface RootRoute {
  name: string;
  group: RootRouteGroup;
  component: ComponentType;
}

/** A stack whose code is loaded when it is first opened. */
export function lazyStack(load: () => Promise<{ default: ComponentType }>): ComponentType {
  const loadOnce = () =>
    lazy(async () => {
      try {
        return await load();
      } catch (error) {
        // It would fail for good; the next opening tries anew.
        Stack = loadOnce();
        throw error;
      }
    });
  let Stack = loadOnce();
  return function LazyStack() {
    return (
      <Suspense fallback={null}>
        <Stack />
      </Suspense>
    );
  };
}

export const modals = (stacks: Record<string, ComponentType>): RootRoute[] => inGroup("modal", stacks);
export const cards = (stacks: Record<string, ComponentType>): RootRoute[] => inGroup("card", stacks);

const inGroup = (group: RootRouteGroup, stacks: Record<string, ComponentType>): RootRoute[] =>
  Object.entries(stacks).map(([name, component]) => ({ name, group, component }));
