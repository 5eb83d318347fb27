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
  /** Screen readers say this instead of a word like "here", which doesn't tell where the link leads. */
  label?: string;
  onPress?: () => void;
  children?: ReactNode;
}

export const InlineLinkText = ({
  textElement: TextElement,
  textElementStyle,
  isBold,
  label,
  onPress,
  children,
}: InlineLinkTextProps) => (
  <TextElement
    {...onKeys({ Enter: onPress })}
    accessibilityRole="link"
    aria-label={label}
    onPress={onPress}
    style={[{ color: CommonColors.action }, textElementStyle, isBold && { fontWeight: "bold" }]}
  >
    {children}
  </TextElement>
);
