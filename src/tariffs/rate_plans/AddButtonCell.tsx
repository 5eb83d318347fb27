import { CellStyleButton, type CellStyleButtonProps } from "@/ui/buttons";
import { Icon, IconName } from "@/ui/icons";
import { CommonColors } from "@/ui/theme";

export const AddButtonCell = (props: CellStyleButtonProps) => (
  <CellStyleButton
    {...props}
    leftIcon={<Icon color={CommonColors.action} name={IconName.CirclePlus} size={24} />}
  />
);
