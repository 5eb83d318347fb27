import type { ReactNode } from "react";
import { Animated, type StyleProp, View, type ViewStyle } from "react-native";

import { colorWithOpacity, CommonColors, useTheme } from "@/ui/theme";

/** The track begins and ends half a knob from the container's edges. */
export const TRACK_INSET = 10;

interface SliderWithoutGestureProps {
  /** This is the length of the track. */
  sliderWidth: number;
  setSliderWidth: (width: number) => void;
  setSliderHeight: (height: number) => void;
  positionX: Animated.Value;
  /** This layer takes the touches and lies above everything else. */
  gestureHandler: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function SliderWithoutGesture({
  sliderWidth,
  setSliderWidth,
  setSliderHeight,
  positionX,
  gestureHandler,
  style,
  children,
}: SliderWithoutGestureProps) {
  const { primary } = useTheme().themeColors.elements;
  const length = Math.max(sliderWidth, 0);
  const translateX =
    length > 0
      ? positionX.interpolate({ inputRange: [0, length], outputRange: [0, length], extrapolate: "clamp" })
      : 0;
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        setSliderWidth(layout.width - 2 * TRACK_INSET);
        setSliderHeight(layout.height);
      }}
      style={[{ width: "100%", height: 44 }, style]}
    >
      <View style={{ height: 44, justifyContent: "center" }}>
        <View style={{ height: 2 * TRACK_INSET, justifyContent: "center" }}>
          <View
            style={{
              height: 4,
              marginHorizontal: TRACK_INSET,
              borderRadius: 2,
              backgroundColor: colorWithOpacity(CommonColors.monochrome.grey300, 0.7),
            }}
          />
          <Animated.View
            style={{
              position: "absolute",
              width: 2 * TRACK_INSET,
              height: 2 * TRACK_INSET,
              borderRadius: TRACK_INSET,
              backgroundColor: primary.highEmphasis,
              transform: [{ translateX }],
            }}
          />
        </View>
      </View>
      {children}
      {gestureHandler}
    </View>
  );
}
