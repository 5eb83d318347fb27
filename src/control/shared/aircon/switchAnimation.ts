/*
 * Builds the Lottie data for an on/off switch in code, one animation for each theme. Small helpers
 * produce fixed and keyframed properties, which are combined into a knob layer and a track layer.
 * Both move over the same frames, so position and colour change together.
 */
import type { LottieSource } from "@/platform/lottie";
import { CommonColors, type ShownTheme } from "@/ui/theme";

/**
 * At 60 frames per second the slide takes half a second.
 */
const FRAMES = 30;
const EASE = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };

const still = (k: unknown) => ({ a: 0, k });
/**
 * Only the first keyframe carries easing, because it describes the way to the next one and nothing
 * follows the last.
 */
const moving = (from: number[], to: number[]) => ({
  a: 1,
  k: [
    { t: 0, s: from, ...EASE },
    { t: FRAMES, s: to },
  ],
});

/**
 * Expects "#" and six hex digits, and adds an alpha of 1: "#ff0000" becomes 1, 0, 0, 1.
 */
const toRgb = (hex: string) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16) / 255).concat(1);

/**
 * The out point is exclusive in Lottie, so it lies one past the last frame to keep the on state
 * visible.
 */
const layer = (ind: number, name: string, shape: object, position: object, color: object) => ({
  ty: 4,
  ind,
  nm: name,
  ip: 0,
  op: FRAMES + 1,
  st: 0,
  ks: { o: still(100), r: still(0), p: position, a: still([0, 0, 0]), s: still([100, 100, 100]) },
  shapes: [
    {
      ty: "gr",
      it: [
        shape,
        { ty: "fl", c: color, o: still(100), r: 1 },
        { ty: "tr", p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
      ],
    },
  ],
});

/** A switch whose knob slides from off, the first frame, to on, the last. */
function switchAnimation(off: string): LottieSource {
  // The 44 wide knob in the 56 high track leaves a margin of 6. The track spans 2 to 98, so knob
  // centres at 30 and 70 keep the same margin at both ends.
  const knob = { ty: "el", p: still([0, 0]), s: still([44, 44]) };
  const track = { ty: "rc", p: still([0, 0]), s: still([96, 56]), r: still(28) };
  const white = still(toRgb(CommonColors.monochrome.white));
  const trackColor = moving(toRgb(off), toRgb(CommonColors.green.green300));
  // Earlier layers are drawn over later ones, so the knob must come before the track.
  return {
    v: "5.7.4",
    fr: 60,
    ip: 0,
    op: FRAMES + 1,
    w: 100,
    h: 100,
    layers: [
      layer(1, "knob", knob, moving([30, 50, 0], [70, 50, 0]), white),
      layer(2, "track", track, still([50, 50, 0]), trackColor),
    ],
  };
}

export const switchAnimations: Record<ShownTheme, LottieSource> = {
  light: switchAnimation(CommonColors.monochrome.grey400),
  dark: switchAnimation(CommonColors.monochrome.grey600),
};
