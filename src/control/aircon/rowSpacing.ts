const MARGIN = 16;
const BUTTON = 65;
const USUAL_GAP = 15;
const SMALLEST_GAP = 8;

/**
 * Buttons move together until all of them fit. If they can't, the window's edge cuts one in its middle, which
 * shows that the row scrolls.
 */
export function rowSpacing(count: number, width: number): { gap: number; scrolls: boolean } {
  const fittingGap = (width - 2 * MARGIN - count * BUTTON) / Math.max(1, count - 1);
  if (fittingGap >= SMALLEST_GAP) return { gap: Math.min(USUAL_GAP, fittingGap), scrolls: false };
  const beforeCutButton = width - MARGIN - BUTTON / 2;
  const whole = Math.floor(beforeCutButton / (BUTTON + SMALLEST_GAP));
  return { gap: beforeCutButton / whole - BUTTON, scrolls: true };
}
