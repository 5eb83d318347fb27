/** Lists up to this length, such as the minutes of an hour, are rendered whole. */
const SHORT = 60;
const REACH = 20;
const SLACK = 6;

/** A short list is rendered whole, and a long one only around the drum's centre. */
export function rowsAround(centre: number, count: number): number[] {
  const first = count <= SHORT ? 0 : Math.max(centre - REACH, 0);
  const last = count <= SHORT ? count - 1 : Math.min(centre + REACH, count - 1);
  return Array.from({ length: Math.max(last - first + 1, 0) }, (_, offset) => first + offset);
}

/** The centre follows the drum in steps, so that most frames of a turn render nothing. */
export const followRow = (centre: number, row: number): number =>
  Math.abs(row - centre) > SLACK ? row : centre;
