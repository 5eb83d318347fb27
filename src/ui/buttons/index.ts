export { Button, type ButtonProps } from "./Button";
export { BUTTON_HEIGHT } from "./buttonLooks";
export { CellStyleButton, OutlinedButton, type CellStyleButtonProps } from "./CellStyleButton";
export { FooterButtonWithLink } from "./FooterButtonWithLink";
export { Icon2TabButton } from "./Icon2TabButton";
export { IconButton, type IconButtonProps } from "./IconButton";
export { LinkTextWithIcon } from "./LinkTextWithIcon";
export { SelectButton } from "./SelectButton";
export {
  TOUCHABLE_BUTTON_OPACITY,
  TOUCHABLE_TEXT_OPACITY,
  TouchableButton,
  TouchableText,
  TouchableTextButton,
  TouchableTextIfNecessary,
  TouchableTextWithBackground,
} from "./touchables";
export { UpdateBadge, UpdateBadgeWithValue } from "./UpdateBadge";
