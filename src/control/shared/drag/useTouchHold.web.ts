import { type RefObject, useEffect, useEffectEvent } from "react";
import type { View } from "react-native";

/**
 * Keeps the page from scrolling with a finger that drags something. Only a listener that was there when the finger
 * came down may refuse the scrolling, so it waits on the view as long as things can be dragged.
 */
export function useTouchHold(view: RefObject<View | null>, isEnabled: boolean, isHeld: () => boolean): void {
  const hold = useEffectEvent((event: Event) => {
    if (isHeld() && event.cancelable) event.preventDefault();
  });
  useEffect(() => {
    // In a browser a view's ref is its DOM element.
    const element = view.current as unknown as HTMLElement | null;
    if (!isEnabled || !element) return;
    element.addEventListener("touchmove", hold, { passive: false });
    // A mouse moves the strip around the view in the same way, and may have left the view with its first step.
    document.addEventListener("mousemove", hold);
    return () => {
      element.removeEventListener("touchmove", hold);
      document.removeEventListener("mousemove", hold);
    };
  }, [view, isEnabled]);
}
