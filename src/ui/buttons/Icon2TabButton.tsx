import { type StyleProp, View, type ViewStyle } from "react-native";

import type { IconName } from "@/model/iconNames";
import { Icon } from "@/ui/icons";
import { useTheme } from "@/ui/theme";

import { TouchableButton } from "./touchables";

interface Icon2TabButtonProps {
  /** The right segment is active when this is true, the left one otherwise. */
  value?: boolean;
  leftIconName: IconName;
  rightIconName: IconName;
  leftAccessibilityLabel?: string;
  rightAccessibilityLabel?: string;
  disabled?: boolean;
  isOnPressAlwaysActive?: boolean;
  /** A press on either segment calls this; the caller flips `value`. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function Icon2TabButton({
  value = false,
  leftIconName,
  rightIconName,
  leftAccessibilityLabel,
  rightAccessibilityLabel,
  disabled = false,
  isOnPressAlwaysActive,
  onPress,
  style,
}: Icon2TabButtonProps) {
  const { foreground } = useTheme().themeColors;
  const sharesLabel = leftAccessibilityLabel === rightAccessibilityLabel;
  const shared = { disabled, isPressable: !disabled || isOnPressAlwaysActive, sharesLabel, onPress };
  return (
    <View
      style={[
        {
          flexDirection: "row",
          height: 24,
          padding: 2,
          borderRadius: 12,
          backgroundColor: foreground.tertiary,
        },
        style,
      ]}
    >
      <TabButton {...shared} iconName={leftIconName} isActive={!value} label={leftAccessibilityLabel} />
      <TabButton {...shared} iconName={rightIconName} isActive={value} label={rightAccessibilityLabel} />
    </View>
  );
}

interface TabButtonProps {
  iconName: IconName;
  label?: string;
  isActive: boolean;
  disabled: boolean;
  isPressable?: boolean;
  /** Of two segments with one label, screen readers are offered only the one that is not active. */
  sharesLabel: boolean;
  onPress?: () => void;
}

function TabButton({
  iconName,
  label,
  isActive,
  disabled,
  isPressable,
  sharesLabel,
  onPress,
}: TabButtonProps) {
  const { elements, foreground } = useTheme().themeColors;
  return (
    <TouchableButton
      accessibilityLabel={label}
      aria-hidden={sharesLabel && isActive}
      aria-pressed={isActive}
      disabled={!isPressable}
      onPress={onPress}
      style={[
        { width: 30, height: 20, paddingTop: 2, alignItems: "center" },
        isActive && { width: 40, borderRadius: 10, backgroundColor: foreground.primary },
      ]}
    >
      <Icon
        color={isActive && !disabled ? elements.primary.highEmphasis : elements.primary.disabled}
        name={iconName}
        size={16}
      />
    </TouchableButton>
  );
}
