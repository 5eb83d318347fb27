import type { ViewStyle } from "react-native";

import type { Palette } from "@/ui/theme";

/** Cards that can be operated have a different background from those that only show a value. */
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
