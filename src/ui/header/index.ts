export { DarkTitleStyle, HeaderTitle, LightTitleStyle } from "./HeaderTitle";
export {
  AddButton,
  BackButton,
  CloseButton,
  type HeaderButtonProps,
  HeaderIconButton,
  HelpButton,
  ReorderButton,
  SettingButton,
  SmartEcoModeButton,
  UnderArrowButton,
} from "./iconButtons";
export {
  AddEditButtonsView,
  EditTextButton,
  IconTextButton,
  type IconTextButtonProps,
  ModalSheetRightButton,
  SaveButton,
  TextButton,
} from "./textButtons";
