import type { GestureResponderEvent, GestureResponderHandlers } from "react-native";

import { useScrollHold } from "./steadyScroll";

type Handler = (event: GestureResponderEvent) => void;

/** A drag that begins as soon as the view is touched. The touch stays with the view until the finger has left. */
export function useDrag(onStart: Handler, onMove: Handler, onEnd: Handler): GestureResponderHandlers {
  const holdScroll = useScrollHold();
  const end: Handler = (event) => {
    holdScroll(false);
    onEnd(event);
  };
  return {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: (event) => {
      holdScroll(true);
      onStart(event);
      // A quick finger moves before Android's scroll view has heard of the hold. This keeps it off at once.
      return true;
    },
    onResponderMove: onMove,
    onResponderRelease: end,
    onResponderTerminate: end,
  };
}
