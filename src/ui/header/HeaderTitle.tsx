import type { StyleProp, TextStyle } from "react-native";

import { useSizeClasses } from "@/ui/layout";
import { HeaderTitleText } from "@/ui/text";
import { DarkColors, LightColors } from "@/ui/theme";

/** What the buttons of a header take from the largest content width. */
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

export const titleMaxWidth = (maxWidth: number, buttonPlacement: string): number =>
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

const titleStyle = (color: string) =>
  ({
    fontSize: 17,
    fontWeight: "600",
    fontStyle: "normal",
    letterSpacing: 0,
    textAlign: "center",
    alignSelf: "center",
    color,
  }) as const satisfies TextStyle;

export const LightTitleStyle = titleStyle(LightColors.elements.primary.highEmphasis);
export const DarkTitleStyle = titleStyle(DarkColors.elements.primary.highEmphasis);
