import { type StyleProp, View, type ViewStyle } from "react-native";

import { DarkColors, LightColors, useTheme } from "@/ui/theme";

interface PageControlProps {
  pages: number;
  /** Pages count from 1. */
  currentPage: number;
  dotSize?: number;
  style?: StyleProp<ViewStyle>;
}

const GAP = 8;

const dotColors = {
  light: {
    current: LightColors.elements.primary.highEmphasis,
    other: LightColors.elements.primary.disabled,
  },
  dark: { current: LightColors.elements.sand.highEmphasis, other: DarkColors.elements.sand.lowEmphasis },
};

export function PageControl({ pages, currentPage, dotSize = 7, style }: PageControlProps) {
  const colors = dotColors[useTheme().currentTheme];
  return (
    <View aria-hidden style={[{ flexDirection: "row", alignSelf: "center", gap: GAP }, style]}>
      {Array.from({ length: pages }, (_, index) => (
        <View
          key={index}
          style={{
            width: dotSize,
            height: dotSize,
            borderRadius: dotSize / 2,
            backgroundColor: index === currentPage - 1 ? colors.current : colors.other,
          }}
        />
      ))}
    </View>
  );
}
