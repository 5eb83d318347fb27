export const CIRCLE = 64;
const FULL_GAP = 25;
/** From this width on, four round buttons have their full gaps. */
const ROOMY = 347;

/** The gap between round buttons shrinks on a narrow screen. */
const circleRowMargin = (width: number): number =>
  width >= ROOMY ? FULL_GAP : Math.max(0, FULL_GAP - (ROOMY - width) / 3);

/** Works out the widths of a row of three and a row of four round buttons. */
export function buttonLayout(width: number): { three: number; four: number } {
  const gap = circleRowMargin(width);
  return {
    three: Math.min(width, 3 * CIRCLE + 2 * gap),
    four: Math.min(width, 4 * CIRCLE + 3 * gap),
  };
}

/** The ring of a light's remote control leaves at least 32 points on each side. */
export const ringSize = (width: number): number => Math.min(296, width - 64);
