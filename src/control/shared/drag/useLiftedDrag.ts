import { useEffect, useEffectEvent, useRef } from "react";
import type { GestureResponderEvent, View, ViewProps } from "react-native";

import { useScrollHold } from "@/ui/press";

import { useTouchHold } from "./useTouchHold";

interface LiftedDrag {
  isEnabled: boolean;
  /** This is called when the lifted view begins to follow the finger. */
  onDragStart?: () => void;
  /** This reports the finger's distance from where it went down, and from the top of the window. */
  onDrag: (dx: number, dy: number, pageY: number) => void;
  /** This is called once after every lift, when the finger is released or the system cancels the touch. */
  onDragEnd: (hasMoved: boolean) => void;
}

/**
 * Lets a long press lift a view and the same touch drag it. The view takes `ref` and `dragHandlers`; the
 * button inside it calls `lift` at its long press.
 */
export function useLiftedDrag({ isEnabled, onDragStart, onDrag, onDragEnd }: LiftedDrag) {
  const ref = useRef<View>(null);
  const touch = useRef({ x: 0, y: 0, phase: "rest" as "rest" | "lifted" | "dragged" });
  useTouchHold(ref, isEnabled, () => touch.current.phase !== "rest");
  const holdScroll = useScrollHold();

  const pointOf = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX: x, pageY: y } = nativeEvent.touches[0] ?? nativeEvent;
    return { x, y };
  };
  const move = (event: GestureResponderEvent) => {
    const { x, y } = pointOf(event);
    onDrag(x - touch.current.x, y - touch.current.y, y);
  };
  const end = () => {
    const { phase } = touch.current;
    touch.current.phase = "rest";
    if (phase === "rest") return;
    holdScroll(false);
    onDragEnd(phase === "dragged");
  };
  const endUnmoved = () => {
    if (touch.current.phase === "lifted") end();
  };

  const endWithView = useEffectEvent(end);
  useEffect(() => () => endWithView(), []);

  const dragHandlers: ViewProps & { onMouseUp: () => void } = {
    onStartShouldSetResponderCapture: (event) => {
      if (touch.current.phase === "rest") Object.assign(touch.current, pointOf(event));
      return false;
    },
    onMoveShouldSetResponderCapture: () => touch.current.phase === "lifted",
    onResponderGrant: (event) => {
      touch.current.phase = "dragged";
      onDragStart?.();
      move(event);
    },
    onResponderMove: move,
    onResponderRelease: end,
    onResponderTerminate: end,
    onResponderTerminationRequest: () => false,
    // Without a movement the touch still belongs to the button inside.
    onTouchEnd: endUnmoved,
    onTouchCancel: endUnmoved,
    onMouseUp: endUnmoved,
  };

  const lift = () => {
    if (!isEnabled) return;
    touch.current.phase = "lifted";
    holdScroll(true);
  };

  return { ref, dragHandlers, lift };
}
