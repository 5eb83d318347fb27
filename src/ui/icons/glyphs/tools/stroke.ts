type Point = readonly [x: number, y: number];

const STEPS_OF_CURVE = 8;

function curve(from: Point, [x1 = 0, y1 = 0, x2 = 0, y2 = 0, x3 = 0, y3 = 0]: number[]): Point[] {
  return Array.from({ length: STEPS_OF_CURVE }, (_, step) => {
    const t = (step + 1) / STEPS_OF_CURVE;
    const mix = (a: number, b: number, c: number, d: number) =>
      (1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t ** 2 * c + t ** 3 * d;
    return [mix(from[0], x1, x2, x3), mix(from[1], y1, y2, y3)];
  });
}

/** Turns one subpath, the text after an "M", into a list of points. */
function toPoints(line: string): Point[] {
  const points: Point[] = [];
  for (const [, command, text = ""] of `L${line}`.matchAll(/([LHVCZ])([^A-Z]*)/g)) {
    const values = text.trim().split(" ").map(Number);
    const [first = 0, second = 0] = values;
    const last = points.at(-1) ?? [0, 0];
    if (command === "C") points.push(...curve(last, values));
    else if (command === "Z") points.push(points[0] ?? last);
    else
      points.push(command === "H" ? [first, last[1]] : command === "V" ? [last[0], first] : [first, second]);
  }
  return points;
}

/**
 * Outlines a straight piece with round ends. All pieces run clockwise, so that they leave no holes where they
 * overlap.
 */
function piece([x1, y1]: Point, [x2, y2]: Point, r: number): string {
  const length = Math.hypot(x2 - x1, y2 - y1);
  if (length === 0) return "";
  const [dx, dy] = [((y2 - y1) * r) / length, ((x1 - x2) * r) / length];
  const beside = (x: number, y: number, side: number) =>
    `${+(x + side * dx).toFixed(2)},${+(y + side * dy).toFixed(2)}`;
  const turn = `A${r},${r} 0 0,1 `;
  return `M${beside(x1, y1, 1)}L${beside(x2, y2, 1)}${turn}${beside(x2, y2, -1)}L${beside(x1, y1, -1)}${turn}${beside(x1, y1, 1)}Z`;
}

/**
 * Returns the shape that a round pen would leave along these lines. Only the absolute commands M, L, H, V, C
 * and Z are understood.
 */
export const stroke = (lines: string, weight = 2): string =>
  lines
    .split("M")
    .slice(1)
    .map(toPoints)
    .flatMap((points) => points.map((point, index) => piece(points[index - 1] ?? point, point, weight / 2)))
    .join("");
