/*
 * Swings its child between two and minus two degrees by one animated value, which the effect
 * starts and stops as `animated` changes.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated } from "react-native";

interface Props {
  animated: boolean;
  children: ReactNode;
}

const useNativeDriver = true;

/** Rocks its child while `animated`. */
export function GridItemAnimatedContainer({ animated, children }: Props) {
  const [tilt] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!animated) return;
    const lean = (toValue: number) => Animated.timing(tilt, { toValue, duration: 200, useNativeDriver });
    // Without a reset, each round goes on from -1 to 1. A reset would make the tile jump upright
    // first.
    const rocking = Animated.loop(Animated.sequence([lean(1), lean(-1)]), { resetBeforeIteration: false });
    rocking.start();
    // Stopping leaves the tilt wherever it was, so a second animation brings the tile back to 0.
    return () => {
      rocking.stop();
      Animated.timing(tilt, { toValue: 0, useNativeDriver }).start();
    };
  }, [animated, tilt]);
  const rotate = tilt.interpolate({ inputRange: [-1, 1], outputRange: ["-2deg", "2deg"] });
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>;
}
