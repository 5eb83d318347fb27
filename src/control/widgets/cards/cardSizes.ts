import { calculateScreenHorizontalMargin, whichScreenType } from "@/ui/layout/screenType";
import { SMALL_SCREEN_WIDTH } from "@/ui/layout/sizeClasses";

/** A card stands in a list on a tablet, alone on a phone, or in a paged list on a phone. */
export type WidgetWidthType = "regular" | "compact_single" | "compact_multiple";

export const CARD_HEIGHT = 174;
export const CARD_PADDING = 16;
const GAP = 8;
const LARGEST_WIDTH = 343;

/** `rootWidth` is the window's width, or half of it for "compact_multiple". */
export const cardWidth = (type: WidgetWidthType, rootWidth: number): number =>
  type === "compact_single"
    ? rootWidth - 2 * calculateScreenHorizontalMargin(whichScreenType(rootWidth))
    : Math.min(rootWidth - 32, LARGEST_WIDTH);

/** A slot reaches from the left edge of one card to that of the next. */
export const slotWidth = (rootWidth: number): number => cardWidth("regular", rootWidth) + GAP;

/** The widths of a number's characters are given as fractions of the font size. */
const SIGN_WIDTHS: Record<string, number> = { ".": 0.28, ",": 0.28, "°": 0.4, "-": 0.45 };
const DIGIT_WIDTH = 0.57;

const widthOf = (text: string): number =>
  Array.from(text).reduce((width, sign) => width + (SIGN_WIDTHS[sign] ?? DIGIT_WIDTH), 0);

/** Returns the wanted font size, or the largest one at which the number still fits. */
export const fittingSize = (text: string, wanted: number, width: number): number =>
  Math.min(wanted, Math.floor(width / widthOf(text)));

interface NumberStyle {
  fontSize: number;
  lineHeight: number;
  fontWeight: "200" | "300";
}

export function numberStyle(type: WidgetWidthType, rootWidth: number): NumberStyle {
  if (type === "compact_multiple") return { fontSize: 50, lineHeight: 60, fontWeight: "300" };
  return { fontSize: rootWidth <= SMALL_SCREEN_WIDTH ? 64 : 72, lineHeight: 95, fontWeight: "200" };
}
