/*
 * Writes short words as pen lines that become one filled path. A table holds the letters as lines
 * in a box 12 units high, with their widths. The word builder adds up the widths, finds the scale,
 * moves each letter to its place and outlines it with `stroke`. Scaling comes before outlining, so
 * the line weight is chosen apart from the letter size.
 */
import { stroke } from "./stroke";
import { transformPath } from "./transformPath";

const HEIGHT = 12;
const WEIGHT = 2;
/**
 * The gap is measured between the middles of the pen lines, so at full size and weight 2 only 1.4
 * units stay clear.
 */
const GAP = 3.4;

/** Each letter has a width and the lines that the pen follows. */
const LETTERS = {
  A: [9.6, "M0 12L4.8 0L9.6 12M1.6 8.4H8"],
  B: [7.6, "M0 5.7H3.8C8 5.7 8 0 3.8 0H0V12H4.2C8.8 12 8.8 5.7 4.2 5.7"],
  C: [8.6, "M8.6 1.7C7.7 0.5 6.5 0 5.1 0C1.8 0 0 2.6 0 6C0 9.4 1.8 12 5.1 12C6.5 12 7.7 11.5 8.6 10.3"],
  F: [6.4, "M6.4 0H0V12M0 5.8H5.4"],
  G: [9.4, "M8.9 1.7C8 0.5 6.7 0 5.2 0C1.8 0 0 2.6 0 6C0 9.4 1.8 12 5.2 12C8 12 9.4 10 9.4 6.6H5.6"],
  H: [8.4, "M0 0V12M8.4 0V12M0 5.8H8.4"],
  I: [4, "M0 0H4M2 0V12M0 12H4"],
  K: [7.6, "M0 0V12M7.2 0L0 7.6M2.6 5.2L7.6 12"],
  L: [6.6, "M0 0V12H6.6"],
  M: [10.6, "M0 12V0L5.3 10L10.6 0V12"],
  N: [8.4, "M0 12V0L8.4 12V0"],
  O: [10, "M5 0C8.2 0 10 2.6 10 6C10 9.4 8.2 12 5 12C1.8 12 0 9.4 0 6C0 2.6 1.8 0 5 0"],
  S: [7.6, "M7.2 1.7C5.6 -0.9 0.3 -0.5 0.3 2.9C0.3 6.6 7.6 5 7.6 9C7.6 12.7 1.6 12.9 0 10"],
  T: [8.6, "M0 0H8.6M4.3 0V12"],
  V: [9.2, "M0 0L4.6 12L9.2 0"],
  X: [8.4, "M0 0L8.4 12M8.4 0L0 12"],
  d: [7.4, "M7.4 0V12M7.4 8C7.4 2.7 0 2.7 0 8C0 13.3 7.4 13.3 7.4 8"],
  0: [7.4, "M3.7 0C6.4 0 7.4 2.6 7.4 6C7.4 9.4 6.4 12 3.7 12C1 12 0 9.4 0 6C0 2.6 1 0 3.7 0"],
  1: [3.4, "M0 2.2L3.4 0V12"],
  2: [7.2, "M0.1 2.6C0.8 -1 6.9 -0.9 6.9 3.2C6.9 5.8 3.6 8 0 12H7.2"],
  3: [
    7.2,
    "M0.3 1.9C1.6 -0.9 6.8 -0.6 6.8 2.9C6.8 4.8 5.2 5.7 3 5.7C5.5 5.7 7.2 6.7 7.2 8.8C7.2 12.7 1.3 13 0 9.9",
  ],
  4: [8.2, "M6.2 12V0L0 8.8H8.2"],
  5: [7.2, "M6.6 0H1.1L0.5 5.6C2.8 3.6 7.2 4.4 7.2 8.2C7.2 12.7 1.4 13 0 10"],
  6: [7.4, "M5.6 0C2 0.4 0 3.4 0 8.2C0 13.3 7.4 13.3 7.4 8.2C7.4 3.4 0.4 3.4 0 8.2"],
  7: [7.4, "M0 0H7.4L2.4 12"],
  8: [
    7.4,
    "M3.7 5.6C-0.7 5.6 -0.7 0 3.7 0C8.1 0 8.1 5.6 3.7 5.6C-1.2 5.6 -1.2 12 3.7 12C8.6 12 8.6 5.6 3.7 5.6",
  ],
  9: [7.4, "M1.8 12C5.4 11.6 7.4 8.6 7.4 3.8C7.4 -1.3 0 -1.3 0 3.8C0 8.6 7 8.6 7.4 3.8"],
} as const;

type Letter = `${keyof typeof LETTERS}`;

/** Draws a short word centred on a point of the grid. A word that would not fit gets smaller and thinner. */
export function word(letters: Letter[], { x = 12, y = 12, height = 13 } = {}): string {
  const width = letters.reduce((sum, letter) => sum + LETTERS[letter][0] + GAP, -GAP);
  // OFF measures 29.6 units with its two gaps, so 21 / 29.6 gives a scale of about 0.71. The limit
  // of 21 leaves room for the pen's width at the edges.
  const scale = Math.min(height / HEIGHT, 21 / width);
  // At a scale of 0.71 the weight would be 1.4, so the lower limit raises it to 1.5.
  const weight = Math.min(WEIGHT, Math.max(1.5, +(WEIGHT * scale).toFixed(1)));
  let left = x - (width * scale) / 2;
  return letters
    .map((letter) => {
      const [letterWidth, lines] = LETTERS[letter];
      const placed = transformPath(lines, scale, left, y - (HEIGHT * scale) / 2);
      // This must follow the placement, as the next letter starts where this one and its gap end.
      left += (letterWidth + GAP) * scale;
      return stroke(placed, weight);
    })
    .join("");
}
