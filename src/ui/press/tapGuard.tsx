import { useSyncExternalStore } from "react";
import { type GestureResponderEvent, View, type ViewProps } from "react-native";

import { clock } from "@/platform/clock";

const DOUBLE_TAP_MS = 500;
const THUMB = 56;

interface Place {
  x: number;
  y: number;
}

let lastTap: Place | undefined;
let covered: Place | undefined;
let uncover = () => {};
const listeners = new Set<() => void>();

function cover(place?: Place): void {
  covered = place;
  listeners.forEach((listener) => listener());
}

/** The views that fill the window take these props, so that the place of each tap is known. */
export const tapWatch: ViewProps = {
  onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
    lastTap = { x: nativeEvent.pageX, y: nativeEvent.pageY };
    return false;
  },
  onMoveShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    // A drag is no tap: the next row can be dragged from the same place at once.
    if (lastTap && Math.hypot(pageX - lastTap.x, pageY - lastTap.y) > THUMB / 2) lastTap = undefined;
    return false;
  },
};

/**
 * The second tap of a double tap hits whatever the first one has brought there, and would operate an appliance or
 * choose something unseen. Call this when a page, a sheet or a row begins to come, go or move: for a moment the place
 * of the last tap takes no other.
 */
export function guardLastTap(): void {
  if (!lastTap) return;
  uncover();
  cover(lastTap);
  uncover = clock.after(DOUBLE_TAP_MS, () => cover());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** It lies over the application and over the content of each modal. */
export function TapCover() {
  const place = useSyncExternalStore(subscribe, () => covered);
  if (!place) return null;
  const corner = { left: place.x - THUMB / 2, top: place.y - THUMB / 2 };
  return (
    <View
      // Phones leave out a view that shows nothing, unless it is told not to collapse.
      collapsable={false}
      // A browser's click comes after the touch, when the cover may be gone.
      onTouchEnd={(event) => event.preventDefault()}
      style={{ position: "absolute", ...corner, width: THUMB, height: THUMB }}
    />
  );
}
