export { adaptiveStyle } from "./adaptiveStyle";
export {
  calculateBottomSpace,
  calculateScreenHorizontalMargin,
  isSmallHeightScreen,
  ScreenType,
  whichScreenType,
} from "./screenType";
export { CompactScreenMarginHorizontal, SMALL_SCREEN_WIDTH } from "./sizeClasses";
export { useApplianceGrid } from "./useApplianceGrid";
export { useSizeClasses } from "./useSizeClasses";
export { HorizontalMarginContainer, Spacer } from "./views";
