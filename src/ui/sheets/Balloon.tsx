import { useState } from "react";
import { type LayoutChangeEvent, View, type ViewStyle } from "react-native";

import { Touchable } from "@/ui/press";
import { Caption2Text } from "@/ui/text";
import { colorWithOpacity, useTheme } from "@/ui/theme";

import { type ArrowPosition, arrowPlace, arrowStyle } from "./balloonArrow";

export interface BalloonProps {
  text: string;
  arrowPosition: ArrowPosition;
  top?: ViewStyle["top"];
  left?: ViewStyle["left"];
  right?: ViewStyle["right"];
  width: number;
  /** An arrow at the top or bottom is this far from the balloon's left edge. */
  triangleFromLeft?: number;
  onPress?: () => void;
}

export function Balloon({
  text,
  arrowPosition,
  top,
  left,
  right,
  width,
  triangleFromLeft,
  onPress,
}: BalloonProps) {
  const { primary } = useTheme().themeColors.elements;
  const [arrow, setArrow] = useState({ top: 0, left: 0 });
  const color = (opacity: number) => colorWithOpacity(primary.highEmphasis, opacity);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setArrow(arrowPlace(nativeEvent.layout.height, width, triangleFromLeft));
  return (
    <Touchable
      accessibilityLabel={text}
      onLayout={onLayout}
      onPress={onPress}
      style={{
        position: "absolute",
        top,
        left,
        right,
        width,
        padding: 12,
        borderRadius: 8,
        backgroundColor: color(0.7),
      }}
      underlayColor={color(0.6)}
    >
      <Caption2Text tone="inverse">{text}</Caption2Text>
      <View style={arrowStyle(arrowPosition, arrow, color(0.7))} />
    </Touchable>
  );
}
