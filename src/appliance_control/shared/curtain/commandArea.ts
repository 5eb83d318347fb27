export const CIRCLE = 96;
/** The centres of the circles form an equilateral triangle; this is its height over its side. */
const SLOPE = Math.sqrt(3) / 2;
const SIDE = 192;
/** This is the height of the caption beneath a circle. */
export const CAPTION = 24;
const MARGIN = 48;
/** In a lower area the bottom circle would cover the captions of the upper two. */
const MINIMUM = 200;

/** The box of the three commands shrinks in a low view, but keeps its proportions. */
export function commandArea(controlHeight: number, marginBottom: number) {
  const full = SIDE * SLOPE + CIRCLE;
  if (controlHeight - (full + MARGIN) > marginBottom)
    return { width: SIDE + CIRCLE, height: full, marginBottom };
  const height = Math.max(controlHeight - (marginBottom + MARGIN + 32), MINIMUM);
  return { width: (height - CIRCLE) / SLOPE + CIRCLE, height, marginBottom };
}
