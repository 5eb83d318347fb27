import { type StyleProp, TouchableHighlight, type ViewStyle } from "react-native";

import { useTheme } from "@/ui/theme";

import { Icon, type IconProps } from "./Icon";

export interface TouchableIconProps extends Omit<IconProps, "onPress"> {
  onPress?: () => void;
  viewStyle?: StyleProp<ViewStyle>;
  underlayColor?: string;
}

export function TouchableIcon({
  onPress,
  viewStyle,
  underlayColor,
  accessibilityLabel,
  ...icon
}: TouchableIconProps) {
  const { themeColors } = useTheme();
  return (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      underlayColor={underlayColor ?? themeColors.surface.pressed}
      style={[{ borderRadius: Number(icon.size) || 12 }, viewStyle]}
    >
      <Icon {...icon} />
    </TouchableHighlight>
  );
}
