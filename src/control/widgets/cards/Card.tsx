import type { ReactNode } from "react";
import { View } from "react-native";

import { useTheme } from "@/ui/theme";

import { CARD_HEIGHT, cardWidth, type WidgetWidthType } from "./cardSizes";

export interface CardSize {
  rootWidth: number;
  widgetWidthType: WidgetWidthType;
}

interface CardProps extends CardSize {
  label?: string;
  children?: ReactNode;
}

/** All cards of the strip share this outline. */
export function Card({ rootWidth, widgetWidthType, label, children }: CardProps) {
  const { surface } = useTheme().themeColors;
  return (
    <View
      aria-label={label}
      role="group"
      style={{
        width: cardWidth(widgetWidthType, rootWidth),
        height: CARD_HEIGHT,
        borderRadius: 24,
        overflow: "hidden",
        backgroundColor: surface.card.default,
      }}
    >
      {children}
    </View>
  );
}
