import { Icon, IconName } from "@/ui/icons";
import { CommonColors, useTheme } from "@/ui/theme";

import { CellStyleButton, type CellStyleButtonProps } from "./CellStyleButton";

/** The button stands last in a group, and adds to it. */
export function AddCell(props: CellStyleButtonProps) {
  const { disabled } = useTheme().themeColors.elements.primary;
  const color = props.isDisabled ? disabled : CommonColors.action;
  return (
    <CellStyleButton
      isInsideCellContainer
      {...props}
      leftIcon={<Icon color={color} name={IconName.CirclePlus} size={24} />}
    />
  );
}
