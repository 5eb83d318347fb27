import { CommonColors } from "./commonColors";
import { DarkColors, LightColors } from "./palettes";
import type { ShownTheme } from "./ThemeContext";

const light = {
  tabBarActiveTintColor: LightColors.elements.primary.highEmphasis,
  tabBarInactiveTintColor: LightColors.elements.primary.disabled,
  tabBarStyle: {
    borderTopWidth: 1,
    borderTopColor: CommonColors.divider,
    backgroundColor: LightColors.surface.default,
  },
};

const dark: typeof light = {
  tabBarActiveTintColor: DarkColors.elements.sand.highEmphasis,
  tabBarInactiveTintColor: DarkColors.elements.primary.disabled,
  tabBarStyle: {
    borderTopWidth: 0,
    borderTopColor: CommonColors.divider,
    backgroundColor: DarkColors.surface.default,
  },
};

/** The result is meant to be merged into the tab navigator's options. */
export const getThemedTabBar = (theme: ShownTheme) => (theme === "light" ? light : dark);
