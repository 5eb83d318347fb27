import type { StyleProp, TextStyle } from "react-native";

import { useSizeClasses } from "@/ui/layout";
import { HeaderTitleText } from "@/ui/text";

/** A header's buttons take this much of the largest content width. */
const BUTTONS_WIDTH = {
  noButton: 0,
  "1Left": 16,
  "1Left1Right": 72,
  "1Left2RightControl": 156,
} as const;

export type ButtonPlacement = keyof typeof BUTTONS_WIDTH;

interface HeaderTitleProps {
  title?: string;
  buttonPlacement?: ButtonPlacement;
  style?: StyleProp<TextStyle>;
}

const titleMaxWidth = (maxWidth: number, buttonPlacement: string): number =>
  maxWidth - ((BUTTONS_WIDTH as Record<string, number | undefined>)[buttonPlacement] ?? 32);

export function HeaderTitle({ title, buttonPlacement = "1Left", style }: HeaderTitleProps) {
  const { maxWidth } = useSizeClasses();
  return (
    <HeaderTitleText
      aria-level={1}
      numberOfLines={1}
      role="heading"
      style={[{ maxWidth: titleMaxWidth(maxWidth, buttonPlacement) }, style]}
    >
      {title || ""}
    </HeaderTitleText>
  );
}
