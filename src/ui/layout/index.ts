export { SafeAreaView } from "react-native-safe-area-context";

export { adaptiveStyle } from "./adaptiveStyle";
export { ModalContext, ModalContextProviderForStackNavigator } from "./ModalContext";
export {
  calculateBottomSpace,
  calculateScreenHorizontalMargin,
  isSmallHeightScreen,
  ScreenType,
  whichScreenType,
} from "./screenType";
export {
  calcMode,
  CompactScreenMarginHorizontal,
  RegularScreenMarginHorizontal,
  SMALL_SCREEN_WIDTH,
  type SizeClasses,
  type WindowSize,
} from "./sizeClasses";
export { useApplianceGrid } from "./useApplianceGrid";
export { useSizeClasses } from "./useSizeClasses";
export { HorizontalMarginContainer, Spacer } from "./views";
