import { useSyncExternalStore } from "react";

const turning = new Set<object>();
const listeners = new Set<() => void>();

export function setTurning(drum: object, isTurning: boolean): void {
  if (isTurning) turning.add(drum);
  else turning.delete(drum);
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** A turning drum passes many values. What asks the cloud about each change waits until this is false. */
export const useIsDrumTurning = () => useSyncExternalStore(subscribe, () => turning.size > 0);
