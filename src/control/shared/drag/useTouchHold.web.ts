import { type RefObject, useEffect, useEffectEvent } from "react";
import type { View } from "react-native";

/**
 * Keeps the page from scrolling while a finger drags something. A browser only lets a listener prevent
 * scrolling if it was attached before the touch began, so it stays attached while dragging is enabled.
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
    // Dragging with a mouse scrolls too. Its first move may already leave the view, so the document listens.
    document.addEventListener("mousemove", hold);
    return () => {
      element.removeEventListener("touchmove", hold);
      document.removeEventListener("mousemove", hold);
    };
  }, [view, isEnabled]);
}
