import { i18n, type TextKey } from "@/i18n";
import { CellStyleButton } from "@/ui/buttons";
import { SectionTitle } from "@/ui/cells";
import { Icon, IconName } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { CommonColors, TWO_LINE_CELL_HEIGHT, useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

interface AddCellProps {
  label: string;
  itemId: string;
  isDisabled?: boolean;
  onPress: () => void;
}

export function AddCell(props: AddCellProps) {
  const { disabled } = useTheme().themeColors.elements.primary;
  return (
    <CellStyleButton
      {...props}
      isInsideCellContainer
      leftIcon={
        <Icon
          color={props.isDisabled ? disabled : CommonColors.action}
          name={IconName.CirclePlus}
          size={24}
        />
      }
      style={{ height: TWO_LINE_CELL_HEIGHT }}
    />
  );
}

interface RemovalTitleProps {
  title: TextKey;
  /** The button has one label outside the removal mode and another in it. */
  labels: [enter: TextKey, exit: TextKey];
  /** An empty section has no button. */
  isEmpty: boolean;
  isRemoving: boolean;
  onChange: (isRemoving: boolean) => void;
}

/** A section's title with the button that puts bins into its rows. */
export function RemovalTitle({
  title,
  labels: [enter, exit],
  isEmpty,
  isRemoving,
  onChange,
}: RemovalTitleProps) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  const toggle = () => {
    if (!isRemoving) hapticFeedback("impactLight");
    onChange(!isRemoving);
  };
  const button = (
    <Touchable
      aria-label={i18n.t(isRemoving ? exit : enter)}
      onPress={toggle}
      pressedOpacity={0.5}
      style={{ padding: 14, marginTop: -12, marginRight: -14 }}
    >
      <Icon color={highEmphasis} name={isRemoving ? IconName.Cross : IconName.Edit} size={16} />
    </Touchable>
  );
  return <SectionTitle label={i18n.t(title)} rightComponent={isEmpty ? undefined : button} />;
}
