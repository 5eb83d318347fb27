import { useRef } from "react";
import { type GestureResponderEvent, View, type ViewProps, type ViewStyle } from "react-native";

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

/** Follows a finger sideways while the enclosing view stays free to scroll. Its children must let touches through. */
export function PanArea({ onPan, onPanEnd, style, ...props }: PanAreaProps) {
  const start = useRef({ x: 0, pageX: 0 });
  // The distance uses page coordinates, because `locationX` refers to another view once the finger has left
  // this one.
  const panOf = ({ nativeEvent }: GestureResponderEvent): Pan => ({
    startX: start.current.x,
    dx: nativeEvent.pageX - start.current.pageX,
  });
  return (
    <View
      {...props}
      style={[sideways, style]}
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent }) => {
        start.current = { x: nativeEvent.locationX, pageX: nativeEvent.pageX };
      }}
      onResponderMove={(event) => onPan(panOf(event))}
      onResponderRelease={(event) => onPanEnd?.(panOf(event))}
      onResponderTerminate={() => onPanEnd?.()}
    />
  );
}
