import type { XY } from "./values";

/**
 * Lottie describes a path by its vertices (`v`), their in and out handles (`i`, `o`) and whether it is
 * closed.
 */
interface Outline {
  c: boolean;
  v: XY[];
  i: XY[];
  o: XY[];
}

const minus = (a: XY, b: XY): XY => [a[0] - b[0], a[1] - b[1]];
const twoThirdsTo = (from: XY, to: XY): XY => [
  from[0] + ((to[0] - from[0]) * 2) / 3,
  from[1] + ((to[1] - from[1]) * 2) / 3,
];

function curveTo({ v, i, o }: Outline, first: XY, second: XY, end: XY) {
  o[o.length - 1] = minus(first, v.at(-1)!);
  v.push(end);
  i.push(minus(second, end));
  o.push([0, 0]);
}

/** Reads SVG path data with the absolute commands M, L, H, V, Q, C and Z; each M starts another outline. */
export function toOutlines(d: string): Outline[] {
  const outlines: Outline[] = [];
  for (const [, command, rest = ""] of d.matchAll(/([A-DF-Za-df-z])([^A-DF-Za-df-z]*)/g)) {
    const numbers = (rest.match(/-?\d*\.?\d+(?:e-?\d+)?/g) ?? []).map(Number);
    const at = (index: number): XY => [numbers[2 * index]!, numbers[2 * index + 1]!];
    if (command === "M") {
      outlines.push({ c: false, v: [at(0)], i: [[0, 0]], o: [[0, 0]] });
      continue;
    }
    const outline = outlines.at(-1)!;
    const here = outline.v.at(-1)!;
    const lineTo = (end: XY) => curveTo(outline, here, end, end);
    if (command === "L") lineTo(at(0));
    else if (command === "H") lineTo([numbers[0]!, here[1]]);
    else if (command === "V") lineTo([here[0], numbers[0]!]);
    else if (command === "Q") curveTo(outline, twoThirdsTo(here, at(0)), twoThirdsTo(at(1), at(0)), at(1));
    else if (command === "C") curveTo(outline, at(0), at(1), at(2));
    else if (command === "Z") outline.c = true;
    else throw new Error(`the path command "${command}" is not supported`);
  }
  return outlines;
}
