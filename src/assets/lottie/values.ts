export type XY = readonly [x: number, y: number];

/** A value moves to the next key along a cubic Bézier curve with these handles, or jumps at that key. */
export type Curve = readonly [x1: number, y1: number, x2: number, y2: number] | "hold";

export const LINEAR: Curve = [0, 0, 1, 1];
const EASE: Curve = [0.333, 0, 0.667, 1];
export const EASE_IN: Curve = [0.5, 0, 0.9, 0.5];
export const EASE_OUT: Curve = [0.15, 0.6, 0.35, 1];
export const OVERSHOOT: Curve = [0.3, 1.5, 0.6, 1];
export const HOLD: Curve = "hold";

type Key<T> = readonly [frame: number, value: T, curve?: Curve];

export class Keys<T> {
  constructor(readonly list: readonly Key<T>[]) {}
}

/** A value is either constant or animated by `keys`. */
export type Value<T> = T | Keys<T>;

/**
 * Animates a value through keyframes. A key without a curve uses `EASE`, and the value rests before the first
 * key and after the last.
 */
export function keys(...list: Key<number>[]): Keys<number>;
export function keys(...list: Key<string>[]): Keys<string>;
export function keys(...list: Key<XY>[]): Keys<XY>;
export function keys<T>(...list: Key<T>[]): Keys<T> {
  return new Keys(list);
}

function toTiming(curve: Curve) {
  if (curve === "hold") return { h: 1 };
  const [x1, y1, x2, y2] = curve;
  return { o: { x: [x1], y: [y1] }, i: { x: [x2], y: [y2] } };
}

/** Writes a value in Lottie's format. */
export function property<T>(value: Value<T>, toNumbers: (plain: T) => number | readonly number[]) {
  if (!(value instanceof Keys)) return { a: 0, k: toNumbers(value) };
  return {
    a: 1,
    k: value.list.map(([t, plain, curve = EASE]) => ({
      t,
      s: [toNumbers(plain)].flat(),
      ...toTiming(curve),
    })),
  };
}

export const scalar = (value: Value<number>) => property(value, (plain) => plain);
export const point = (value: Value<XY>) => property(value, (plain) => plain);

const channel = (hex: string, at: number) => Number.parseInt(hex.slice(at, at + 2) || "ff", 16) / 255;

/** Colours are written "#RRGGBB" or "#RRGGBBAA". */
export const rgbOf = (hex: string) => [1, 3, 5].map((at) => channel(hex, at));
export const alphaOf = (hex: string) => channel(hex, 7);

/** The players ignore a colour's own alpha, so it travels as the paint's opacity. */
export const paint = (color: Value<string>) => ({
  c: property(color, (hex) => [...rgbOf(hex), 1]),
  o: property(color, (hex) => 100 * alphaOf(hex)),
});
