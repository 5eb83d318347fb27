import { OneLineTouchableCell, type OneLineTouchableCellProps } from "@/ui/cells";
import { Icon, IconName } from "@/ui/icons";
import { useTheme } from "@/ui/theme";

/** The cell's icon shows that it opens a page outside the application. */
export function OutsideCell(props: OneLineTouchableCellProps) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <OneLineTouchableCell
      {...props}
      rightElement={
        <Icon color={props.labelColor ?? primary.highEmphasis} name={IconName.OpenInNew} size={16} />
      }
    />
  );
}
