import { i18n, type TextKey } from "@/i18n";
import { SectionTitle } from "@/ui/cells";
import { Icon, IconName } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

interface RemovalTitleProps {
  title: TextKey;
  /** The button has one label outside the removal mode and another in it. */
  labels: [enter: TextKey, exit: TextKey];
  /** An empty section has no button. */
  isEmpty: boolean;
  isRemoving: boolean;
  onChange: (isRemoving: boolean) => void;
}

/** The button beside the title switches the removal mode, in which each row shows a bin. */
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
