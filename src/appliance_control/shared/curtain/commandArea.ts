export const CIRCLE = 96;
/** Half the height over the half side of an equilateral triangle, whose corners are the centres of the circles. */
const SLOPE = Math.sqrt(3) / 2;
const SIDE = 192;
/** Beneath a circle stands its caption. */
export const CAPTION = 24;
const MARGIN = 48;
/** Smaller, and the circles would touch. */
const MINIMUM = CIRCLE * SLOPE + CIRCLE;

/** The box of the three commands: smaller where the view is low, but always in the same proportions. */
export function commandArea(controlHeight: number, windowHeight: number) {
  const marginBottom = 0.15 * windowHeight;
  const full = SIDE * SLOPE + CIRCLE;
  if (controlHeight - (full + MARGIN) > marginBottom)
    return { width: SIDE + CIRCLE, height: full, marginBottom };
  const height = Math.max(controlHeight - (marginBottom + MARGIN + 32), MINIMUM);
  return { width: (height - CIRCLE) / SLOPE + CIRCLE, height, marginBottom };
}
