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

/** Title and buttons are centred one by one, so a smaller text would stand higher than a title of full size. */
export const onTitleLine = (fontSize: number) => ({
  top: Math.round((typeScale.headerTitle.fontSize - fontSize) / 3),
});

interface HeaderTitleProps {
  title?: string;
  buttonPlacement?: ButtonPlacement;
  numberOfLines?: 1 | 2;
}

const titleMaxWidth = (maxWidth: number, buttonPlacement: string): number =>
  maxWidth - ((BUTTONS_WIDTH as Record<string, number | undefined>)[buttonPlacement] ?? 32);

/** A long title shrinks a little before it is cut. */
export function HeaderTitle({ title, buttonPlacement = "1Left", numberOfLines = 1 }: HeaderTitleProps) {
  const { maxWidth, window } = useSizeClasses();
  const room = Math.min(titleMaxWidth(maxWidth, buttonPlacement), window.width - MARGINS);
  const fontSize = fittingFontSize(title ?? "", room, typeScale.headerTitle.fontSize);
  return (
    <HeaderTitleText
      aria-level={1}
      numberOfLines={numberOfLines}
      role="heading"
      style={{
        ...onTitleLine(fontSize),
        maxWidth: room,
        fontSize,
        lineHeight: Math.round(1.3 * fontSize),
        textAlign: "center",
      }}
    >
      {/* On two lines, the last word never stands alone. */}
      {numberOfLines === 2 ? title?.replace(/ (?=\S+$)/, "\u00A0") : title || ""}
    </HeaderTitleText>
  );
}
