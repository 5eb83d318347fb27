import { type ComponentType, useState } from "react";

import { lazyStack } from "@/navigation/rootRoutes";
import { clock } from "@/platform/clock";

/** After the first tiles stand, before anybody has chosen one. */
const FETCHED_AFTER = 2000;

/**
 * A `lazyStack` whose code is fetched ahead: for screens that must stand at once when a tile is tapped. React
 * otherwise holds them back for 300 ms, however fast the code arrives.
 */
export function readyStack(load: () => Promise<{ default: ComponentType }>): ComponentType {
  const LazyStack = lazyStack(load);
  let Fetched: ComponentType | undefined;
  clock.after(FETCHED_AFTER, () => {
    load().then(
      (stack) => {
        Fetched = stack.default;
      },
      // Without a network now: it is fetched when it is opened.
      () => {},
    );
  });
  return function ReadyStack() {
    const [Stack] = useState(() => Fetched ?? LazyStack);
    return <Stack />;
  };
}
