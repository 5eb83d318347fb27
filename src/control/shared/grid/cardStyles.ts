import type { ViewStyle } from "react-native";

import type { Palette } from "@/ui/theme";

/** The backgrounds of cards: of those that can be operated, and of those that only show. */
export const cardStyles = ({ surface }: Palette) =>
  ({
    itemBackground: { borderRadius: 24, backgroundColor: surface.card.default },
    itemBackgroundNonOperative: {
      position: "relative",
      borderRadius: 24,
      borderWidth: 2,
      borderColor: surface.card.default,
      backgroundColor: surface.background,
    },
  }) satisfies Record<string, ViewStyle>;
