import { useEffect, useState } from "react";
import { Animated, type SwitchProps, type ViewStyle } from "react-native";

import { phone } from "@/platform/phone";
import { Touchable } from "@/ui/press";
import { colorWithOpacity, CommonColors } from "@/ui/theme";

interface Shape {
  track: ViewStyle;
  thumbSize: number;
  thumbColor: string;
  /** `off` and `on` are the thumb's two positions within the track. */
  off: number;
  on: number;
}

const shapes: Record<string, Shape> = {
  ios: {
    track: {
      width: 51,
      height: 31,
      borderRadius: 16,
      borderWidth: 1.5,
      borderColor: colorWithOpacity(CommonColors.monochrome.grey500, 0.5),
    },
    thumbSize: 27,
    thumbColor: CommonColors.monochrome.white,
    off: 0.5,
    on: 20.5,
  },
  android: {
    track: { width: 36, height: 14, marginHorizontal: 6, marginVertical: 8, borderRadius: 7 },
    thumbSize: 20,
    thumbColor: CommonColors.monochrome.grey50,
    off: -2,
    on: 18,
  },
};

/** The switch imitates that of the phone which the browser simulates. */
export function PlatformSwitch({
  value = false,
  onValueChange,
  disabled,
  trackColor,
  thumbColor,
  style,
  ...props
}: SwitchProps) {
  const { track, thumbSize, off, on, ...shape } = shapes[phone.os] ?? shapes.android!;
  const [place] = useState(() => new Animated.Value(value ? on : off));
  useEffect(() => {
    Animated.timing(place, { toValue: value ? on : off, duration: 150, useNativeDriver: false }).start();
  }, [place, value, on, off]);

  const isIOS = phone.os === "ios";
  const color = (value ? trackColor?.true : trackColor?.false) ?? undefined;
  return (
    <Touchable
      accessibilityLabel={props["aria-label"] ?? props.accessibilityLabel}
      aria-checked={value}
      disabled={disabled ?? false}
      hitSlop={8}
      onPress={() => void onValueChange?.(!value)}
      role="switch"
      style={[{ flexShrink: 0, borderRadius: 16, opacity: disabled && isIOS ? 0.5 : 1 }, style]}
      testID={props.testID}
    >
      <Animated.View style={[track, value && isIOS && { borderColor: color }, { justifyContent: "center" }]}>
        {/* On Android the track is a paler shade of its colour, so that the thumb stands out. */}
        <Animated.View
          style={{
            position: "absolute",
            inset: 0,
            borderRadius: track.borderRadius,
            backgroundColor: color,
            opacity: isIOS ? 1 : 0.5,
          }}
        />
        <Animated.View
          style={{
            position: "absolute",
            width: thumbSize,
            height: thumbSize,
            borderRadius: thumbSize / 2,
            backgroundColor: thumbColor ?? shape.thumbColor,
            boxShadow: "0px 1px 3px rgba(0,0,0,0.35)",
            transform: [{ translateX: place }],
          }}
        />
      </Animated.View>
    </Touchable>
  );
}
