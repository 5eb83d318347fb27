import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { IconName } from "@/model/iconNames";
import { colors, CommonColors, useTheme } from "@/ui/theme";

import { Icon } from "./Icon";

interface MarkProps {
  size?: number;
  color?: string;
}

export function ChevronIcon({ size, color }: MarkProps) {
  const { primary } = useTheme().themeColors.elements;
  return <Icon name={IconName.Chevron} size={size || 18} color={color || primary.highEmphasis} />;
}

export const CheckIcon = ({ size, color }: MarkProps) => (
  <Icon name={IconName.Check} size={size || 18} color={color || CommonColors.action} />
);

interface CircleIconProps {
  style?: StyleProp<ViewStyle>;
  inner?: { backgroundColor: string; iconName: IconName };
}

export const CircleIcon = ({ style, inner }: CircleIconProps) => (
  <View style={[styles.circle, style]}>
    {inner && (
      <View style={[styles.fill, { borderRadius: 12, backgroundColor: inner.backgroundColor }]}>
        <Icon name={inner.iconName} size={16} color={colors.white} />
      </View>
    )}
  </View>
);

interface SquaredBorderIconProps {
  style?: StyleProp<ViewStyle>;
  inner?: { iconName: IconName };
  isDisabled?: boolean;
  iconColor?: string;
}

export function SquaredBorderIcon({ style, inner, isDisabled, iconColor }: SquaredBorderIconProps) {
  const { elements, surface } = useTheme().themeColors;
  const box = { ...styles.square, ...StyleSheet.flatten(style) };
  const backgroundColor = isDisabled ? elements.primary.disabled : elements.primary.highEmphasis;
  return (
    <View style={box}>
      {inner && (
        <View style={[styles.fill, { backgroundColor }]}>
          <Icon
            name={inner.iconName}
            size={typeof box.width === "number" ? box.width - 4 : 16}
            color={iconColor || surface.background}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: 24, height: 24, borderRadius: 12 },
  square: { width: 20, height: 20, borderRadius: 2 },
  fill: { flex: 1, alignItems: "center", justifyContent: "center" },
});
