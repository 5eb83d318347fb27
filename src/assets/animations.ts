import type { LottieSource } from "@/platform/lottie";
import { CommonColors, DarkColors, LightColors, type ShownTheme } from "@/ui/theme";

const still = (k: number | number[]) => ({ a: 0, k });

/** From one value to another between two frames, slow at both ends. */
const eased = (fromFrame: number, from: number[], toFrame: number, to: number[]) => ({
  a: 1,
  k: [
    { t: fromFrame, s: from, o: { x: [0.333], y: [0] }, i: { x: [0.667], y: [1] } },
    { t: toFrame, s: to },
  ],
});

const group = (...shapes: object[]) => ({
  ty: "gr",
  it: [
    ...shapes,
    { ty: "tr", p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ],
});

/** One layer whose middle is the middle of a square canvas; the first shape lies on top. */
const animation = (side: number, fr: number, op: number, shapes: object[]): LottieSource => ({
  v: "5.7.0",
  fr,
  ip: 0,
  op,
  w: side,
  h: side,
  assets: [],
  layers: [
    {
      ty: 4,
      ind: 1,
      ip: 0,
      op,
      st: 0,
      sr: 1,
      ks: {
        o: still(100),
        r: still(0),
        p: still([side / 2, side / 2, 0]),
        a: still([0, 0, 0]),
        s: still([100, 100, 100]),
      },
      shapes,
    },
  ],
});

const toRGBA = (hex: string) => [
  ...[1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16) / 255),
  1,
];

const sendingAnimation = (color: string) =>
  animation(500, 29.97, 40, [
    group(
      { ty: "el", d: 1, p: still([0, 0]), s: still([189.094, 189.094]) },
      { ty: "tm", m: 1, o: still(0), s: eased(10, [0], 40, [100]), e: eased(0, [0], 30, [100]) },
      { ty: "st", c: still(toRGBA(color)), o: still(100), w: still(18), lc: 2, lj: 2 },
    ),
  ]);

/** A ring that is drawn and wiped again while a scene is being sent. */
export const sendingAnimations: Record<ShownTheme, LottieSource> = {
  light: sendingAnimation(CommonColors.monochrome.black),
  dark: sendingAnimation(CommonColors.monochrome.white),
};

/** The knob moves to the right, and the track takes colour. */
const switchAnimation = (off: string, on: string, knob: string) =>
  animation(64, 60, 13, [
    group(
      { ty: "el", d: 1, p: eased(0, [-12, 0], 12, [12, 0]), s: still([24, 24]) },
      { ty: "fl", c: still(toRGBA(knob)), o: still(100) },
    ),
    group(
      { ty: "rc", d: 1, p: still([0, 0]), s: still([56, 32]), r: still(16) },
      { ty: "fl", c: eased(0, toRGBA(off), 12, toRGBA(on)), o: still(100) },
    ),
  ]);

/** At progress 0 the switch is off, at 1 it is on. */
export const switchAnimations: Record<ShownTheme, LottieSource> = {
  light: switchAnimation(
    CommonColors.monochrome.grey400,
    LightColors.brand.green.green500,
    LightColors.foreground.primary,
  ),
  dark: switchAnimation(
    CommonColors.monochrome.grey600,
    DarkColors.brand.green.green500,
    CommonColors.monochrome.white,
  ),
};
