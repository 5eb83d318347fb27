export type Point = readonly [x: number, y: number];

// A hundredth of a point is finer than any screen, and short paths are quicker to parse.
const write = ([x, y]: Point) => `${Math.round(x * 100) / 100} ${Math.round(y * 100) / 100}`;

export const linePath = (points: readonly Point[]): string =>
  points.length > 0 ? `M${points.map(write).join("L")}` : "";

/** Builds a bar from the baseline up or down to `end`, with rounded corners at that end. */
export function barPath(middle: number, width: number, baseline: number, end: number, radius = 0): string {
  if (end === baseline) return "";
  const [left, right] = [middle - width / 2, middle + width / 2];
  const round = Math.min(radius, width / 2, Math.abs(end - baseline));
  const shoulder = end + Math.sign(baseline - end) * round;
  return [
    `M${write([left, baseline])}L${write([left, shoulder])}`,
    `Q${write([left, end])} ${write([left + round, end])}L${write([right - round, end])}`,
    `Q${write([right, end])} ${write([right, shoulder])}L${write([right, baseline])}Z`,
  ].join("");
}
