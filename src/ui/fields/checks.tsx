import type { StyleProp, ViewStyle } from "react-native";

import { IconName } from "@/model/iconNames";
import { CircleIcon } from "@/ui/icons";
import { colors, useTheme } from "@/ui/theme";

interface CheckProps {
  isChecked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The check takes no touches by itself, so it belongs inside a cell or a touchable. */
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
