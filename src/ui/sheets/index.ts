export { ActionSheetProvider, useActionSheet } from "./ActionSheet";
export { Balloon } from "./Balloon";
export { HelpSheet } from "./HelpSheet";
export { LoadingOverlay } from "./overlay/LoadingOverlay";
export { Banner, SimpleSnackbar } from "./messages";
export { ModalSheet } from "./ModalSheet";
export { RestoreAnimation } from "./RestoreAnimation";
export { SheetScrollView } from "./SheetScrollView";
export { TabsBarUnderline, TabsHeader } from "./tabs";
