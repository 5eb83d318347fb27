import { useEffect, useState } from "react";
import { Animated } from "react-native";

import { phone } from "@/platform/phone";
import { nativeDriver } from "@/ui/press";

/** Android has a launch animation of its own from version 12 on. */
const IS_ANIMATED = phone.os !== "android" || phone.apiLevel < 31;

const HOLD = 1000;
const toEnd = { toValue: 1, useNativeDriver: nativeDriver };

/**
 * The logotype rests, then rises, and the footer fades in. This plays once, as soon as the footer is
 * measured.
 */
export function useEntryAnimation(isMeasured: boolean) {
  const [start] = useState(() => (IS_ANIMATED ? 0 : 1));
  const [rise] = useState(() => new Animated.Value(start));
  const [fade] = useState(() => new Animated.Value(start));
  useEffect(() => {
    if (!IS_ANIMATED || !isMeasured) return;
    const entry = Animated.sequence([
      Animated.delay(HOLD),
      Animated.timing(rise, toEnd),
      Animated.timing(fade, toEnd),
    ]);
    entry.start();
    return () => entry.stop();
  }, [isMeasured, rise, fade]);
  return { rise, fade };
}
