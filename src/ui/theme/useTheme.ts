import { useContext } from "react";

import { themeCellStyles } from "./cellStyles";
import { CommonColors } from "./commonColors";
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

/** Gives the red of errors and removals that can be read on the theme's background. */
export const useAlarmColor = (): string =>
  useTheme().currentTheme === "light" ? CommonColors.red.red800 : CommonColors.red.red400;

/** The maker's green is too dark to be read on a dark cell, so the dark theme has a lighter one. */
export const useTaveloGreen = (): string =>
  useTheme().currentTheme === "light" ? CommonColors.taveloGreen : CommonColors.green.green200;
