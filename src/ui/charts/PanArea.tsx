import { useRef } from "react";
import { type GestureResponderEvent, View, type ViewProps, type ViewStyle } from "react-native";

import { useScrollHold } from "@/ui/press";

export interface Pan {
  /** The finger came down this far from the area's left edge. */
  startX: number;
  dx: number;
}

interface PanAreaProps extends ViewProps {
  onPan: (pan: Pan) => void;
  /** The argument is missing when scrolling has taken over the gesture. */
  onPanEnd?: (pan?: Pan) => void;
}

// These styles let a browser still scroll the page vertically, and keep it from selecting the labels.
const sideways = { touchAction: "pan-y", userSelect: "none" } as ViewStyle;

/** After this many points it is clear whether the finger pans the area or scrolls the page. */
const CLEAR_DISTANCE = 4;

/** Follows a finger sideways while the enclosing view stays free to scroll. Its children must let touches through. */
export function PanArea({ onPan, onPanEnd, style, ...props }: PanAreaProps) {
  const holdScroll = useScrollHold();
  const start = useRef({ x: 0, pageX: 0, pageY: 0 });
  /** This holds the last movement of a finger that has gone sideways. */
  const swipe = useRef<Pan>(undefined);
  // The distance uses page coordinates, because `locationX` refers to another view once the finger has left
  // this one.
  const panOf = ({ nativeEvent }: GestureResponderEvent): Pan => ({
    startX: start.current.x,
    dx: nativeEvent.pageX - start.current.pageX,
  });
  const follow = (event: GestureResponderEvent) => {
    const pan = panOf(event);
    const dy = event.nativeEvent.pageY - start.current.pageY;
    if (swipe.current || Math.abs(pan.dx) > Math.max(Math.abs(dy), CLEAR_DISTANCE)) {
      swipe.current = pan;
      holdScroll(true);
    }
    onPan(pan);
  };
  const end = (pan?: Pan) => {
    holdScroll(false);
    onPanEnd?.(pan);
  };
  return (
    <View
      {...props}
      style={[sideways, style]}
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent: { locationX: x, pageX, pageY } }) => {
        start.current = { x, pageX, pageY };
        swipe.current = undefined;
      }}
      onResponderMove={follow}
      onResponderRelease={(event) => end(panOf(event))}
      // Android's scroll view can be quicker than the hold, and a swipe that strays a little is still a swipe.
      onResponderTerminate={() => end(swipe.current)}
    />
  );
}
