import { useEffect, useSyncExternalStore } from "react";

import { backKey } from "@/platform/backKey";
import { clock } from "@/platform/clock";

import { LoadingOverlay } from "./LoadingOverlay";

/** A "late" overlay takes the touches at once but shows only when the work lasts, so that the screen doesn't flash. */
export type Overlay = "now" | "late" | "none";

const LATE_AFTER = 300;

const holders = new Set<{ isShown: boolean }>();
const listeners = new Set<() => void>();
const announce = () => listeners.forEach((listener) => listener());

/** Covers the application until the returned function is called. */
export function holdOverlay(overlay: Overlay): () => void {
  if (overlay === "none") return () => {};
  const holder = { isShown: overlay === "now" };
  const callOff = clock.after(LATE_AFTER, () => {
    holder.isShown = true;
    announce();
  });
  holders.add(holder);
  announce();
  return () => {
    callOff();
    holders.delete(holder);
    announce();
  };
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function look() {
  if (holders.size === 0) return "gone";
  return [...holders].some(({ isShown }) => isShown) ? "shown" : "unseen";
}

/** The application renders this once, at its root. */
export function BusyOverlayHost() {
  const now = useSyncExternalStore(subscribe, look);
  const isHeld = now !== "gone";
  // In the browser a dialog takes the back key only once it has faded in.
  useEffect(() => (isHeld ? backKey.subscribe(() => true) : undefined), [isHeld]);
  return <LoadingOverlay isUnseen={now === "unseen"} visible={isHeld} />;
}
