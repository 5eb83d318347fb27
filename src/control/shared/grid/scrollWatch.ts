/** Tells a grid how far its scroll view has been scrolled, without drawing anything anew on the way. */
export interface ScrollWatch {
  /** For the scroll view's `onScroll`. */
  report: (y: number) => void;
  y: () => number;
  subscribe: (listener: () => void) => () => void;
}

export function createScrollWatch(): ScrollWatch {
  const listeners = new Set<() => void>();
  let at = 0;
  return {
    report(y) {
      at = y;
      for (const listener of listeners) listener();
    },
    y: () => at,
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
