import type { StyleProp, ViewStyle } from "react-native";

import { IconName } from "@/model/iconNames";
import { TouchableText } from "@/ui/buttons";
import { CircleIcon, SquaredBorderIcon } from "@/ui/icons";
import { colors, useTheme } from "@/ui/theme";

interface CheckProps {
  isChecked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Not touchable by itself: it stands in a cell or a touchable. */
export function Check({ isChecked, style }: CheckProps) {
  const { elements, surface } = useTheme().themeColors;
  return isChecked ? (
    <CircleIcon inner={{ backgroundColor: colors.azure, iconName: IconName.Check }} style={style} />
  ) : (
    <CircleIcon
      style={[
        { borderWidth: 1, borderColor: elements.primary.mediumEmphasis, backgroundColor: surface.background },
        style,
      ]}
    />
  );
}

interface CheckBoxSquaredProps extends CheckProps {
  isDisabled?: boolean;
  onCheckboxPress?: () => void;
  accessibilityLabel?: string;
}

export function CheckBoxSquared({
  isChecked = false,
  isDisabled,
  onCheckboxPress,
  accessibilityLabel,
  style,
}: CheckBoxSquaredProps) {
  const { elements, surface } = useTheme().themeColors;
  const { disabled, highEmphasis } = elements.primary;
  return (
    <TouchableText
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      disabled={isDisabled}
      hitSlop={8}
      onPress={() => onCheckboxPress?.()}
      role="checkbox"
    >
      <SquaredBorderIcon
        inner={isChecked ? { iconName: IconName.Check } : undefined}
        isDisabled={isDisabled}
        style={[
          {
            borderWidth: 1.5,
            borderColor: isDisabled ? disabled : highEmphasis,
            backgroundColor: surface.background,
          },
          style,
        ]}
      />
    </TouchableText>
  );
}
