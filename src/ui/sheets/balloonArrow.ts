import type { ViewStyle } from "react-native";

import { clamp } from "@/model/values";

export type ArrowPosition = "top" | "right" | "bottom" | "left";

interface Place {
  top: number;
  left: number;
}

/** Gives the arrow's place along its edge. */
export const arrowPlace = (height: number, width: number, fromLeft?: number): Place => ({
  top: (height - 8) / 2,
  left: fromLeft === undefined ? (width - 4) / 2 : clamp(fromLeft, 4, width) - 4,
});

/** The arrow is a box of no size with only one of its four borders coloured, which looks like a triangle. */
export function arrowStyle(position: ArrowPosition, { top, left }: Place, color: string): ViewStyle {
  const looks: Record<ArrowPosition, ViewStyle> = {
    top: { borderBottomColor: color, top: -8, left },
    right: { borderLeftColor: color, right: -8, top },
    bottom: { borderTopColor: color, bottom: -8, left },
    left: { borderRightColor: color, left: -8, top },
  };
  return {
    position: "absolute",
    width: 0,
    height: 0,
    borderWidth: 4,
    borderTopColor: "transparent",
    borderRightColor: "transparent",
    borderBottomColor: "transparent",
    borderLeftColor: "transparent",
    ...looks[position],
  };
}
