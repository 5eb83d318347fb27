export {
  ONE_LINE_CELL_HEIGHT,
  THREE_LINE_CELL_HEIGHT,
  TWO_LINE_CELL_HEIGHT,
  themeCellStyles,
  type CellStyles,
} from "./cellStyles";
export { colors, textStyle } from "./colors";
export { colorWithOpacity } from "./colorWithOpacity";
export { CommonColors } from "./commonColors";
export { FocusAwareStatusBar } from "./FocusAwareStatusBar";
export { DarkColors, LightColors, type Palette } from "./palettes";
export { isDeviceSupportDarkTheme, OverrideUserInterfaceStyle } from "./phoneTheme";
export { getThemedTabBar } from "./tabBar";
export { ThemeContext, ThemeProvider, type SelectedTheme, type ShownTheme } from "./ThemeContext";
export { useTheme } from "./useTheme";
