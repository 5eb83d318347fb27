/*
 * Builds the Lottie animations of the lock dial, one set for each theme, out of shared dial parts
 * and keyframes. The shapes of an animation are listed from back to front, so their order decides
 * what covers what. There are three kinds: a waiting loop while connecting, an arrival that ends
 * at rest in one of the two states, and a layer that runs while a command is under way. Key times
 * in an arrival are shares of its length, so a length can change without retiming the shapes.
 */
import { box, circle, EASE_IN, EASE_OUT, glow, group, keys, LINEAR, OVERSHOOT, path } from "@/assets/lottie";
import { CommonColors, type ShownTheme } from "@/ui/theme";

import { DIAL_COLORS, dialAnimation, plate, PLATE_RADIUS, RING, shadow, track } from "../parts/dial";
import type { LockState } from "./lockState";

const { aqua, orange, monochrome } = CommonColors;

/**
 * An arrival uses `light` and `deep` for the disc's gradient, `deep` again for the keyhole, and
 * `ring` for the ring, the wave and the glow. `ring` must be a hex colour without an alpha part,
 * because the glow appends two alpha digits to it.
 */
const ACCENTS = {
  LOCKED: { light: aqua.aqua300, deep: aqua.aqua600, ring: aqua.aqua500 },
  UNLOCKED: { light: orange.orange200, deep: orange.orange400, ring: orange.orange300 },
};

/**
 * The well of the resting dial is one unit smaller, 69, so the disc at full scale covers its edge.
 */
const DISC_RADIUS = 70;

/**
 * In an arrival these shapes come after the shadow and the wave, so the plate hides the wave until
 * it grows past `PLATE_RADIUS`.
 */
const restingDial = (theme: ShownTheme) => [
  plate(theme),
  track(theme),
  circle(DISC_RADIUS - 1, { fill: DIAL_COLORS[theme].well }),
];

/** An arc runs round the ring once in `frames`: its head runs ahead and its tail catches up. */
const chase = (stroke: string, frames: number) =>
  circle(RING.radius, {
    stroke,
    width: RING.width,
    turn: keys([0, 0, LINEAR], [frames, 360]),
    trim: { start: keys([0.35 * frames, 0], [frames, 0.99]), end: keys([0, 0.01], [0.65 * frames, 1]) },
  });

/** The shackle settles between the two frames. It starts half way, so that no frame shows the opposite state. */
function padlock(state: LockState, from: number, to: number) {
  const isOpen = state === "UNLOCKED";
  // Both states start at y -10, between the raised -13 and the lowered -6. An opening shackle also
  // turns from -8 to -26, while a closing one stays at 0. Its left leg reaches 16 units lower than
  // its right one.
  const shackle = path("M0 16V-12C0 -32 30 -32 30 -12V0", {
    stroke: monochrome.white,
    width: 8,
    at: keys([from, [-15, -10], OVERSHOOT], [to, [-15, isOpen ? -13 : -6]]),
    turn: isOpen ? keys([from, -8, OVERSHOOT], [to, -26]) : 0,
  });
  // The keyhole is drawn in the deep accent on the white body, so it must follow the body in this
  // list.
  return [
    shackle,
    box([54, 42], { corner: 10, fill: monochrome.white, at: [0, 15] }),
    circle(5.5, { fill: ACCENTS[state].deep, at: [0, 11] }),
    path("M0 13V23", { stroke: ACCENTS[state].deep, width: 4.5 }),
  ];
}

/** The ring closes in the state's colour, the disc swells from the middle, and a wave runs out from the plate. */
function arrival(theme: ShownTheme, name: string, state: LockState, frames: number) {
  const { light, deep, ring } = ACCENTS[state];
  // Turns a share of the length into a whole frame counted from zero. With 31 frames, `at(0.6)` is
  // 18 and `at(1)` is 30, the last frame.
  const at = (share: number) => Math.round(share * (frames - 1));
  // Without `as const`, TypeScript would widen each pair to an array of mixed strings and numbers.
  const stops = [[0, light] as const, [1, deep] as const];
  return dialAnimation(
    name,
    frames,
    shadow(theme),
    circle(keys([at(0.35), PLATE_RADIUS, EASE_OUT], [at(1), 182]), {
      fill: ring,
      opacity: keys([at(0.34), 0], [at(0.36), 0.32, EASE_OUT], [at(1), 0]),
    }),
    ...restingDial(theme),
    glow(108, `${ring}59`, { core: 0.55, opacity: keys([at(0.15), 0], [at(0.6), 1]) }),
    circle(RING.radius, {
      stroke: ring,
      width: RING.width,
      trim: { end: keys([0, 0, EASE_OUT], [at(0.6), 1]) },
    }),
    circle(DISC_RADIUS, {
      gradient: { from: [-40, -60], to: [40, 60], stops },
      scale: keys([0, 0.5, OVERSHOOT], [at(0.45), 1]),
      opacity: keys([0, 0, EASE_OUT], [at(0.2), 1]),
    }),
    group(
      { scale: keys([at(0.1), 0.6, OVERSHOOT], [at(0.5), 1]), opacity: keys([at(0.1), 0], [at(0.3), 1]) },
      ...padlock(state, at(0.35), at(0.75)),
    ),
  );
}

function connecting(theme: ShownTheme, frames: number) {
  const dot = (index: number) => {
    // The dots peak one after another: with 59 frames at 17.7, 26.55 and 35.4. As a beat begins 14
    // frames before its peak, a length under 47 frames would put the first key before frame 0.
    const peak = frames * (0.3 + 0.15 * index);
    // Opacity and scale share these three times, so a dot is brightest when it is largest.
    const beat = (low: number, high: number) =>
      keys([peak - 14, low], [peak, high, EASE_IN], [peak + 14, low]);
    return circle(7, {
      fill: aqua.aqua500,
      at: [24 * (index - 1), 0],
      opacity: beat(0.3, 1),
      scale: beat(0.8, 1.15),
    });
  };
  return dialAnimation(
    "Connecting",
    frames,
    shadow(theme),
    ...restingDial(theme),
    chase(aqua.aqua500, frames),
    ...[0, 1, 2].map(dot),
  );
}

/** During a command this layer greys the ring and veils the disc, while an arc in the goal's colour runs round. */
const underWay = (theme: ShownTheme, name: string, goal: LockState) =>
  dialAnimation(
    name,
    42,
    circle(RING.radius, {
      fill: `${DIAL_COLORS[theme].plate}66`,
      stroke: DIAL_COLORS[theme].plate,
      width: RING.width + 2,
    }),
    track(theme),
    chase(ACCENTS[goal].ring, 42),
  );

/**
 * Lengths in frames. The layers of a command don't use this table: both run for 42 frames in
 * either theme.
 */
const FRAMES = {
  light: { connecting: 59, connectedLocked: 31, connectedUnlocked: 31, change: 42 },
  dark: { connecting: 54, connectedLocked: 29, connectedUnlocked: 28, change: 38 },
};

/**
 * The state passed along picks the colours, not the key: `UnlockedLoadingInactive` runs towards
 * UNLOCKED in orange, and `UnlockedLoadingActive` towards LOCKED in aqua.
 */
const animationsOf = (theme: ShownTheme, frames = FRAMES[theme]) => ({
  Connecting: connecting(theme, frames.connecting),
  ConnectedLocked: arrival(theme, "Connecting_locked", "LOCKED", frames.connectedLocked),
  ConnectedUnlocked: arrival(theme, "Connecting_unlocked", "UNLOCKED", frames.connectedUnlocked),
  Lock: arrival(theme, "Lock", "LOCKED", frames.change),
  Unlock: arrival(theme, "Unlock", "UNLOCKED", frames.change),
  UnlockedLoadingInactive: underWay(theme, "Unlocking", "UNLOCKED"),
  UnlockedLoadingActive: underWay(theme, "Locking", "LOCKED"),
});

/**
 * Both sets are built once, when the module loads, so a change of theme only picks the other set.
 */
export const lockAnimations = { light: animationsOf("light"), dark: animationsOf("dark") };
