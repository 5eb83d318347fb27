export {
  type ActionSheetOptions,
  ActionSheetProvider,
  type ShowActionSheetWithOptions,
  useActionSheet,
} from "./ActionSheet";
export { Balloon, type BalloonProps } from "./Balloon";
export { HelpSheet } from "./HelpSheet";
export { LoadingOverlay } from "./LoadingOverlay";
export { Banner, SimpleSnackbar } from "./messages";
export { ModalSheet, type ModalSheetProps } from "./ModalSheet";
export { RestoreAnimation } from "./RestoreAnimation";
export { TabsBarUnderline, TabsHeader } from "./tabs";
