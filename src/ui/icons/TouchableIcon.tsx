import type { StyleProp, ViewStyle } from "react-native";

import { Touchable } from "@/ui/press";
import { useTheme } from "@/ui/theme";

import { Icon, type IconProps } from "./Icon";

interface TouchableIconProps extends IconProps {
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
    <Touchable
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[{ borderRadius: Number(icon.size) || 12 }, viewStyle]}
      underlayColor={underlayColor ?? themeColors.surface.pressed}
    >
      <Icon {...icon} />
    </Touchable>
  );
}
