/*
 * Draws a round power button whose ring, glyph colour and spoken label follow the given state; it
 * holds no state itself, and a press only gives haptic feedback and calls the handler.
 */
import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { TouchableButton } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { CommonColors, useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

interface ControlPowerButtonProps {
  /**
   * This affects the look and the label only; the button can be pressed in either state.
   */
  isEnabled: boolean;
  isSmall?: boolean;
  onPress?: () => void;
}

const { green300 } = CommonColors.green;

export function ControlPowerButton({ isEnabled, isSmall, onPress }: ControlPowerButtonProps) {
  const { elements, foreground } = useTheme().themeColors;
  // Half of this size is the corner radius, which makes the circle: 54 gives 27. The glyph stays
  // at 24 in both sizes.
  const size = isSmall ? 46 : 54;
  const press = () => {
    hapticFeedback("impactMedium");
    onPress?.();
  };
  return (
    <TouchableButton
      aria-label={`${i18n.t("Power Switch")} ${isEnabled ? "ON" : "OFF"}`}
      onPress={press}
      style={{
        width: size,
        height: size,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: size / 2,
        borderWidth: isEnabled ? 1.5 : 0,
        borderColor: green300,
        backgroundColor: foreground.primary,
      }}
    >
      <Icon color={isEnabled ? green300 : elements.primary.disabled} name={IconName.Power} size={24} />
    </TouchableButton>
  );
}
