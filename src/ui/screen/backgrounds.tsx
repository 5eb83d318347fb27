import type { ReactNode } from "react";

import { CommonColors, type Palette, ThemeContext } from "@/ui/theme";

/** "page" is the grey that cells lie on, "surface" the colour of the cells, "sand" that of introductions. */
export type Background = "page" | "surface" | "sand";

export const colorOf = (background: Background, { surface }: Palette): string =>
  ({ page: surface.background, surface: surface.default, sand: CommonColors.sand.sand50 })[background];

const LIGHT = { current: "light", selected: "light" } as const;

/** Sand is the same in both themes, so everything on it is drawn in the light one. */
export const OnBackground = ({ background, children }: { background: Background; children: ReactNode }) =>
  background === "sand" ? <ThemeContext value={LIGHT}>{children}</ThemeContext> : children;
