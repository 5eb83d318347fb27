import { useContext } from "react";

import { themeCellStyles } from "./cellStyles";
import { DarkColors, LightColors } from "./palettes";
import { ThemeContext, ToggleThemeContext } from "./ThemeContext";

export function useTheme() {
  const { current, selected } = useContext(ThemeContext);
  const toggleTheme = useContext(ToggleThemeContext);
  return {
    themeColors: current === "light" ? LightColors : DarkColors,
    currentTheme: current,
    selectedTheme: selected,
    themeCellStyle: themeCellStyles(current),
    toggleTheme,
  };
}
