import type { StyleProp, ViewStyle } from "react-native";

import type { IconName } from "@/model/iconNames";
import { Icon } from "@/ui/icons";
import { useTheme } from "@/ui/theme";

import { TouchableButton } from "./touchables";

export interface IconButtonProps {
  iconName: IconName;
  size?: number;
  iconColor?: string;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

export function IconButton({ iconName, size, iconColor, style, disabled, ...props }: IconButtonProps) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <TouchableButton {...props} disabled={disabled} hitSlop={8} style={[{ alignItems: "center" }, style]}>
      <Icon
        color={disabled ? primary.disabled : iconColor || primary.highEmphasis}
        name={iconName}
        size={size || 16}
      />
    </TouchableButton>
  );
}
