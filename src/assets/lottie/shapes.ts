import type { LottieSource } from "@/platform/lottie";

import { toOutlines } from "./outline";
import { alphaOf, paint, point, property, rgbOf, scalar, type Value, type XY } from "./values";

export interface Shape {
  readonly ty: "gr";
  readonly it: object[];
}

/** A shape is drawn around its own origin, and scales and turns about it. */
export interface Place {
  at?: Value<XY>;
  /** A scale of 1 is the natural size. */
  scale?: Value<number>;
  /** The angle is in degrees, clockwise. */
  turn?: Value<number>;
  /** The opacity runs from 0 to 1. */
  opacity?: Value<number>;
}

interface Gradient {
  from: XY;
  to: XY;
  /** A radial gradient spreads in rings around `from`; a linear one runs in bands. */
  radial?: boolean;
  stops: readonly (readonly [share: number, color: string])[];
}

interface Look extends Place {
  fill?: Value<string>;
  gradient?: Gradient;
  stroke?: Value<string>;
  width?: Value<number>;
  /**
   * Only this part of the line is drawn, given in fractions of its length, and `shift` moves it along. A
   * circle starts at its top.
   */
  trim?: { start?: Value<number>; end?: Value<number>; shift?: Value<number> };
}

const percent = (share: Value<number>) => property(share, (plain) => 100 * plain);

const toTransform = ({ at = [0, 0], scale = 1, turn = 0, opacity = 1 }: Place) => ({
  p: point(at),
  a: point([0, 0]),
  s: property(scale, (plain) => [100 * plain, 100 * plain]),
  r: scalar(turn),
  o: percent(opacity),
});

function toGradient({ from, to, radial, stops }: Gradient) {
  const colors = stops.flatMap(([share, color]) => [share, ...rgbOf(color)]);
  const alphas = stops.flatMap(([share, color]) => [share, alphaOf(color)]);
  const g = { p: stops.length, k: { a: 0, k: [...colors, ...alphas] } };
  const centred = { h: scalar(0), a: scalar(0) };
  return { ty: "gf", t: radial ? 2 : 1, o: scalar(100), s: point(from), e: point(to), g, ...centred };
}

const toTrim = ({ start = 0, end = 1, shift = 0 }: NonNullable<Look["trim"]>) => ({
  ty: "tm",
  m: 1,
  s: percent(start),
  e: percent(end),
  o: property(shift, (share) => 360 * share),
});

const ROUND = { lc: 2, lj: 2 };

function drawn(outlines: object[], { fill, gradient, stroke, width = 2, trim, ...place }: Look): Shape {
  const looks = [
    trim && toTrim(trim),
    stroke && { ty: "st", ...paint(stroke), w: scalar(width), ...ROUND },
    gradient && toGradient(gradient),
    fill && { ty: "fl", ...paint(fill) },
  ].filter((look) => typeof look === "object");
  return { ty: "gr", it: [...outlines, ...looks, { ty: "tr", ...toTransform(place) }] };
}

export const circle = (radius: Value<number>, look: Look): Shape =>
  drawn([{ ty: "el", d: 1, p: point([0, 0]), s: property(radius, (r) => [2 * r, 2 * r]) }], look);

/** A box has its origin in its middle. */
export const box = (size: Value<XY>, { corner = 0, ...look }: Look & { corner?: number }): Shape =>
  drawn([{ ty: "rc", d: 1, p: point([0, 0]), s: point(size), r: scalar(corner) }], look);

/** `d` is SVG path data with the absolute commands M, L, H, V, Q, C and Z. */
export const path = (d: string, look: Look): Shape =>
  drawn(
    toOutlines(d).map((k) => ({ ty: "sh", ks: { a: 0, k } })),
    look,
  );

/**
 * Draws a light or a shadow as a disc that is solid up to the fraction `core` of its radius and fades out
 * towards its edge.
 */
export function glow(
  radius: number,
  color: string,
  { core = 0, ...place }: Place & { core?: number } = {},
): Shape {
  const faded = (share: number) =>
    color.slice(0, 7) +
    Math.round(255 * alphaOf(color) * share)
      .toString(16)
      .padStart(2, "0");
  const stops = [1, 0.55, 0.22, 0.06, 0].map(
    (share, step) => [core + ((1 - core) * step) / 4, faded(share)] as const,
  );
  return circle(radius, { ...place, gradient: { from: [0, 0], to: [radius, 0], radial: true, stops } });
}

type Child = Shape | false | undefined;

// Lottie draws the first shape on top, so the order is reversed.
const stacked = (children: Child[]) => children.filter((child) => typeof child === "object").reverse();

/** As in SVG, later shapes lie over earlier ones. */
export const group = (place: Place, ...children: Child[]): Shape => ({
  ty: "gr",
  it: [...stacked(children), { ty: "tr", ...toTransform(place) }],
});

export interface Canvas {
  size: XY;
  frames: number;
  frameRate?: number;
  name?: string;
  /** Puts the origin in the middle instead of the top left corner. */
  centred?: boolean;
}

export function animation(canvas: Canvas, ...children: Child[]): LottieSource {
  const { size, frames, frameRate = 30, name = "", centred } = canvas;
  const [w, h] = size;
  const ks = toTransform({ at: centred ? [w / 2, h / 2] : [0, 0] });
  // The layer outlasts the animation, so that a player that rests on the very last frame still shows it.
  const layer = { ty: 4, ind: 1, ip: 0, op: frames + 1, st: 0, sr: 1, ks, shapes: stacked(children) };
  return { v: "5.7.4", nm: name, fr: frameRate, ip: 0, op: frames, w, h, assets: [], layers: [layer] };
}
