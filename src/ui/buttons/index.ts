export { AddCell } from "./AddCell";
export { Button, type ButtonProps } from "./Button";
export { BUTTON_HEIGHT } from "./buttonLooks";
export { CellStyleButton, OutlinedButton } from "./CellStyleButton";
export { Icon2TabButton } from "./Icon2TabButton";
export { IconButton } from "./IconButton";
export { LinkTextWithIcon } from "./LinkTextWithIcon";
export { SelectButton } from "./SelectButton";
export {
  TOUCHABLE_BUTTON_OPACITY,
  TouchableButton,
  TouchableText,
  TouchableTextButton,
  TouchableTextWithBackground,
} from "./touchables";
export { UpdateBadge, UpdateBadgeWithValue } from "./UpdateBadge";
