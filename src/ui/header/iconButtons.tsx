import { i18n, type TextKey } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { TouchableText } from "@/ui/buttons/touchables";
import { Icon } from "@/ui/icons";
import type { TouchableProps } from "@/ui/press";
import { CommonColors, DarkColors, LightColors, useTheme } from "@/ui/theme";

interface HeaderButtonProps extends TouchableProps {
  iconColor?: string;
}

interface HeaderIconButtonProps extends HeaderButtonProps {
  iconName: IconName;
  label: TextKey;
  /** This much space is left at each side of the glyph. */
  space?: number;
}

export function HeaderIconButton({
  iconName,
  label,
  iconColor,
  space = 0,
  style,
  ...props
}: HeaderIconButtonProps) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <TouchableText
      accessibilityLabel={i18n.t(label)}
      hitSlop={10}
      {...props}
      style={[{ alignItems: "center", justifyContent: "center", paddingHorizontal: space }, style]}
    >
      <Icon color={iconColor || primary.highEmphasis} name={iconName} size={23} />
    </TouchableText>
  );
}

interface LeavingButtonProps extends HeaderButtonProps {
  /** Draws the glyph for that theme, whatever theme is shown. */
  theme?: string;
}

const colorIn = (theme?: string) =>
  theme && (theme === "light" ? LightColors : DarkColors).elements.primary.highEmphasis;

export const BackButton = ({ theme, iconColor = colorIn(theme), ...props }: LeavingButtonProps) => (
  <HeaderIconButton {...props} iconColor={iconColor} iconName={IconName.Arrow} label="Back" />
);

export const CloseButton = ({ theme, iconColor = colorIn(theme), ...props }: LeavingButtonProps) => (
  <HeaderIconButton {...props} iconColor={iconColor} iconName={IconName.Cross} label="Close" />
);

export const AddButton = (props: HeaderButtonProps) => (
  <HeaderIconButton {...props} iconName={IconName.Plus} label="Add" space={12} />
);

export const UnderArrowButton = (props: HeaderButtonProps) => (
  <HeaderIconButton {...props} iconName={IconName.UnderArrow} label="Close" space={12} />
);

export const HelpButton = (props: TouchableProps) => (
  <HeaderIconButton {...props} iconName={IconName.Help} label="Help" space={12} />
);

export const ReorderButton = (props: HeaderButtonProps) => (
  <HeaderIconButton {...props} iconName={IconName.Reorder} label="Re-order" space={12} />
);

export const SmartEcoModeButton = (props: TouchableProps) => (
  <HeaderIconButton
    {...props}
    iconColor={CommonColors.green.green300}
    iconName={IconName.ControlsModeEco}
    label="Tavelo Smart Eco Mode"
  />
);
