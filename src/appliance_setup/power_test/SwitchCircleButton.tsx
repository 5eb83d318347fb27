/*
 * Draws a round switch whose Lottie frame follows an animated position between 0 and 1. A press
 * reports the opposite value to the caller and moves nothing by itself; when the caller passes the
 * changed value back, the position runs to the new target and a listener copies its steps into
 * state, which renders the matching frame.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, type StyleProp, type ViewStyle } from "react-native";

import { LottieView } from "@/platform/lottie";
import { Touchable } from "@/ui/press";
import { useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

import { switchAnimations } from "./switchAnimation";

interface SwitchCircleButtonProps {
  /** The switch is controlled: it moves only when this value changes. */
  value: boolean;
  onValueChange?: (value: boolean) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 64;

export function SwitchCircleButton({
  value,
  onValueChange,
  accessibilityLabel,
  style,
}: SwitchCircleButtonProps) {
  const { currentTheme, themeColors } = useTheme();
  const target = value ? 1 : 0;
  const [position] = useState(() => new Animated.Value(target));
  const [progress, setProgress] = useState(target);

  // The progress passed to Lottie is a plain number, so the animated value has to be copied into
  // state.
  useEffect(() => {
    const listener = position.addListener(({ value: now }) => setProgress(now));
    return () => position.removeListener(listener);
  }, [position]);
  // Timing starts from the current position: if the value flips back at 0.6, the cleanup stops the
  // running slide and the next one goes from 0.6 to 0.
  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: target,
      duration: 200,
      easing: Easing.ease,
      useNativeDriver: false,
    });
    slide.start();
    return () => slide.stop();
  }, [position, target]);

  const press = () => {
    hapticFeedback("impactMedium");
    onValueChange?.(!value);
  };
  return (
    <Touchable
      aria-checked={value}
      aria-label={accessibilityLabel}
      onPress={press}
      role="switch"
      style={[
        {
          width: SIZE,
          height: SIZE,
          alignItems: "center",
          justifyContent: "center",
          borderRadius: SIZE / 2,
          backgroundColor: themeColors.surface.card.default,
        },
        style,
      ]}
    >
      <LottieView
        progress={progress}
        source={switchAnimations[currentTheme]}
        style={{ width: "50%", height: "50%" }}
      />
    </Touchable>
  );
}
