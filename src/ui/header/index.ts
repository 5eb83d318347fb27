export { HeaderTitle } from "./HeaderTitle";
export {
  AddButton,
  BackButton,
  CloseButton,
  HeaderIconButton,
  HelpButton,
  ReorderButton,
  SmartEcoModeButton,
  UnderArrowButton,
} from "./iconButtons";
export { AddEditButtonsView, IconTextButton, ModalSheetRightButton, SaveButton } from "./textButtons";
