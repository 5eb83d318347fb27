// These helpers build closed shapes on the 24-unit grid, to be filled. Outlines run clockwise and holes
// anticlockwise.

type Point = readonly [x: number, y: number];

const point = ([x, y]: Point) => `${+x.toFixed(2)},${+y.toFixed(2)}`;

const polygon = (...points: Point[]): string => `M${points.map(point).join("L")}Z`;

/**
 * Angles start at the right and grow clockwise, since y points down: `at(12, 12, 90, 10)` is (12,
 * 22).
 */
export const at = (x: number, y: number, degrees: number, distance: number): Point => {
  const angle = (degrees * Math.PI) / 180;
  return [x + Math.cos(angle) * distance, y + Math.sin(angle) * distance];
};

/**
 * A full circle needs two half arcs, because SVG leaves out an arc that ends where it starts.
 */
const circle = (x: number, y: number, r: number, sweep: 0 | 1) =>
  `M${x - r},${y}a${r},${r} 0 1,${sweep} ${2 * r},0a${r},${r} 0 1,${sweep} ${-2 * r},0Z`;

export const disc = (x: number, y: number, r: number): string => circle(x, y, r, 1);

/**
 * Here r is the outer edge, unlike in `arc`, where it is the middle of the band.
 */
export const ring = (x: number, y: number, r: number, weight = 2): string =>
  circle(x, y, r, 1) + circle(x, y, r - weight, 0);

/**
 * The radius may be at most half the shorter side, or the straight pieces turn negative and run
 * backwards.
 */
export const box = (x: number, y: number, width: number, height: number, r = 0): string =>
  `M${x + r},${y}h${width - 2 * r}a${r},${r} 0 0,1 ${r},${r}v${height - 2 * r}a${r},${r} 0 0,1 ${-r},${r}` +
  `h${2 * r - width}a${r},${r} 0 0,1 ${-r},${-r}v${2 * r - height}a${r},${r} 0 0,1 ${r},${-r}Z`;

const boxHole = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r},${y}a${r},${r} 0 0,0 ${-r},${r}v${height - 2 * r}a${r},${r} 0 0,0 ${r},${r}` +
  `h${width - 2 * r}a${r},${r} 0 0,0 ${r},${-r}v${2 * r - height}a${r},${r} 0 0,0 ${-r},${-r}Z`;

/**
 * Subtracting the weight keeps the border even around the corners. A radius of 2 with a weight of
 * 2.5 stops at 0, which gives a square hole.
 */
export const frame = (x: number, y: number, width: number, height: number, r: number, weight = 2): string =>
  box(x, y, width, height, r) +
  boxHole(x + weight, y + weight, width - 2 * weight, height - 2 * weight, Math.max(r - weight, 0));

export function line([x1, y1]: Point, [x2, y2]: Point, weight = 2): string {
  // The two points must differ, or this divides by zero. From (0, 0) to (10, 0) with weight 2,
  // half is 0.1 and the edges lie one unit above and below the line.
  const half = weight / 2 / Math.hypot(x2 - x1, y2 - y1);
  const [dx, dy] = [(y2 - y1) * half, (x2 - x1) * half];
  return polygon([x1 + dx, y1 - dy], [x2 + dx, y2 - dy], [x2 - dx, y2 + dy], [x1 - dx, y1 + dy]);
}

/** Draws part of a ring, clockwise between two angles less than 180 degrees apart. */
export const arc = (x: number, y: number, r: number, from: number, to: number, weight = 2): string => {
  const [outer, inner] = [r + weight / 2, r - weight / 2];
  return (
    `M${point(at(x, y, from, outer))}A${outer},${outer} 0 0,1 ${point(at(x, y, to, outer))}` +
    `L${point(at(x, y, to, inner))}A${inner},${inner} 0 0,0 ${point(at(x, y, from, inner))}Z`
  );
};

/**
 * With size 4 the barbs are 5.2 long and reach about 4.3 behind the tip, which covers the end of
 * the line that `arrow` stops 2 units short.
 */
export const arrowHead = (tip: Point, degrees: number, size = 4): string =>
  polygon(tip, at(...tip, degrees + 145, size * 1.3), at(...tip, degrees - 145, size * 1.3));

/** The arrow starts a little off (x, y) and ends at the given distance from it. */
export const arrow = (x: number, y: number, degrees: number, length: number): string =>
  line(at(x, y, degrees, 1), at(x, y, degrees, length - 2)) + arrowHead(at(x, y, degrees, length), degrees);
