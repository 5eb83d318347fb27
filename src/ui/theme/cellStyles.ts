import { StyleSheet } from "react-native";

import { DarkColors, LightColors, type Palette } from "./palettes";
import type { ShownTheme } from "./ThemeContext";

export const ONE_LINE_CELL_HEIGHT = 64;
export const TWO_LINE_CELL_HEIGHT = 80;
export const THREE_LINE_CELL_HEIGHT = 98;

const RADIUS = 16;

function cellStyles({ surface }: Palette) {
  const item = { backgroundColor: surface.default, overflow: "hidden" } as const;
  return StyleSheet.create({
    roundRect: { ...item, borderRadius: RADIUS },
    firstItem: {
      ...item,
      borderTopLeftRadius: RADIUS,
      borderTopRightRadius: RADIUS,
      borderColor: surface.default,
    },
    item,
    lastItem: {
      ...item,
      borderBottomLeftRadius: RADIUS,
      borderBottomRightRadius: RADIUS,
      borderColor: surface.default,
    },
  });
}

type CellStyles = ReturnType<typeof cellStyles>;

const sets: Record<ShownTheme, CellStyles> = {
  light: cellStyles(LightColors),
  dark: cellStyles(DarkColors),
};

export const themeCellStyles = (theme: ShownTheme): CellStyles => sets[theme];
