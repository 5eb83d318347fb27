import type { ReactNode } from "react";
import type { StyleProp, TextStyle } from "react-native";

import { onKeys } from "@/ui/press/onKeys";
import { CommonColors } from "@/ui/theme";

import type { TextView } from "./texts";

export interface InlineLinkTextProps {
  /** Pass the same text component as the surrounding text uses. */
  textElement: TextView;
  textElementStyle?: StyleProp<TextStyle>;
  isBold?: boolean;
  onPress?: () => void;
  children?: ReactNode;
}

export const InlineLinkText = ({
  textElement: TextElement,
  textElementStyle,
  isBold,
  onPress,
  children,
}: InlineLinkTextProps) => (
  <TextElement
    {...onKeys({ Enter: onPress })}
    accessibilityRole="link"
    onPress={onPress}
    style={[{ color: CommonColors.action }, textElementStyle, isBold && { fontWeight: "bold" }]}
  >
    {children}
  </TextElement>
);
