import { useSyncExternalStore } from "react";

import { LoadingOverlay } from "./LoadingOverlay";

const holders = new Set<object>();
const listeners = new Set<() => void>();
const announce = () => listeners.forEach((listener) => listener());

/** Covers the application until the returned function is called. */
export function holdOverlay(): () => void {
  const holder = {};
  holders.add(holder);
  announce();
  return () => {
    holders.delete(holder);
    announce();
  };
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The application renders this once, at its root. */
export function BusyOverlayHost() {
  const isHeld = useSyncExternalStore(subscribe, () => holders.size > 0);
  return <LoadingOverlay visible={isHeld} />;
}
