import { type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from "react-native";
import { Path, Svg } from "react-native-svg";

import type { IconName } from "@/model/iconNames";

import { GRID, useGlyph } from "./glyphs";

export interface IconProps extends Pick<ViewProps, "testID" | "accessibilityLabel" | "pointerEvents"> {
  name?: IconName;
  size?: number | string;
  color?: string;
  /** A colour given here counts when `color` is absent. */
  style?: StyleProp<ViewStyle & { color?: string }>;
  stroke?: string;
  strokeWidth?: number;
}

export function Icon({ name, size, color, style, ...props }: IconProps) {
  const path = useGlyph(name);
  if (!name) return null;
  const { color: styleColor, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <Svg
      {...props}
      width={size}
      height={size}
      viewBox={`0 0 ${GRID} ${GRID}`}
      style={[{ flexShrink: 0 }, box]}
    >
      {path && <Path d={path} fill={color ?? styleColor} />}
    </Svg>
  );
}
