import type { StyleProp, TextStyle } from "react-native";

import { useSizeClasses } from "@/ui/layout";
import { HeaderTitleText } from "@/ui/text";
import { typeScale } from "@/ui/text/typeScale";

import { fittingFontSize } from "./fittingFontSize";

/** A title leaves this much of the window free, or it would touch a text button beside it. */
const MARGINS = 124;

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
  numberOfLines?: 1 | 2;
  style?: StyleProp<TextStyle>;
}

const titleMaxWidth = (maxWidth: number, buttonPlacement: string): number =>
  maxWidth - ((BUTTONS_WIDTH as Record<string, number | undefined>)[buttonPlacement] ?? 32);

/** A long title shrinks a little before it is cut. */
export function HeaderTitle({
  title,
  buttonPlacement = "1Left",
  numberOfLines = 1,
  style,
}: HeaderTitleProps) {
  const { maxWidth, window } = useSizeClasses();
  const room = Math.min(titleMaxWidth(maxWidth, buttonPlacement), window.width - MARGINS);
  const fontSize = fittingFontSize(title ?? "", room, typeScale.headerTitle.fontSize);
  return (
    <HeaderTitleText
      aria-level={1}
      numberOfLines={numberOfLines}
      role="heading"
      style={[{ maxWidth: room, fontSize }, style]}
    >
      {title || ""}
    </HeaderTitleText>
  );
}
