import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { Touchable, type TouchableProps } from "@/ui/press";
import { BodyText } from "@/ui/text";
import { type Palette, useTheme } from "@/ui/theme";

const TOUCHABLE_TEXT_OPACITY = 0.2;
export const TOUCHABLE_BUTTON_OPACITY = 0.4;

export const TouchableButton = (props: TouchableProps) => (
  <Touchable pressedOpacity={TOUCHABLE_BUTTON_OPACITY} {...props} />
);

export const TouchableText = (props: TouchableProps) => (
  <Touchable pressedOpacity={TOUCHABLE_TEXT_OPACITY} {...props} />
);

interface ChipProps extends TouchableProps {
  isSelected?: boolean;
  leftIcon?: () => ReactNode;
  viewStyle?: StyleProp<ViewStyle>;
  colors?: Palette;
}

/** This is a chip. The caller colours its text and icon for both states. */
export function TouchableTextWithBackground({
  isSelected,
  leftIcon,
  viewStyle,
  colors,
  children,
  ...props
}: ChipProps) {
  const { themeColors } = useTheme();
  const { elements, surface } = colors ?? themeColors;
  return (
    <TouchableText aria-pressed={isSelected} {...props}>
      <View
        style={[
          {
            flexDirection: "row",
            alignItems: "center",
            justifyContent: "center",
            gap: 4,
            height: 36,
            borderRadius: 24,
            backgroundColor: isSelected ? elements.primary.highEmphasis : surface.container,
          },
          viewStyle,
        ]}
      >
        {leftIcon?.()}
        {children}
      </View>
    </TouchableText>
  );
}

interface TextButtonProps {
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function TouchableTextButton({ label, onPress, style }: TextButtonProps) {
  return (
    <TouchableText onPress={onPress} style={style}>
      <BodyText tone="link">{label}</BodyText>
    </TouchableText>
  );
}
