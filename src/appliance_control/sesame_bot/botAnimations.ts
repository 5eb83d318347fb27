import { circle, type Curve, EASE_OUT, group, keys, LINEAR, OVERSHOOT, path } from "@/assets/lottie";
import { CommonColors, type ShownTheme } from "@/ui/theme";

import { DIAL_COLORS, dialAnimation, plate, RING, shadow, track } from "../parts/dial";

const { blue, monochrome } = CommonColors;

const UP = { y: -4, scale: 1, shadow: 1, glyph: 1 };
const DOWN = { y: 6, scale: 0.96, shadow: 0.9, glyph: 0.25 };
type Pose = typeof UP;

/** The button moves from one pose to the other between the two frames. */
function button(theme: ShownTheme, [start, from]: [number, Pose], [end, to]: [number, Pose], curve: Curve) {
  const moving = (member: keyof Pose) => keys([start, from[member], curve], [end, to[member]]);
  const stops = [[0, blue.blue300] as const, [1, blue.blue600] as const];
  return [
    shadow(theme, { scale: moving("shadow") }),
    group(
      { at: keys([start, [0, from.y], curve], [end, [0, to.y]]), scale: moving("scale") },
      plate(theme),
      track(theme),
      circle(82, { fill: DIAL_COLORS[theme].well }),
      circle(70, { gradient: { from: [-40, -60], to: [40, 60], stops } }),
      group(
        { opacity: keys([start, from.glyph], [end, to.glyph]) },
        path("M-18 -22Q-18 -32 -9 -27L28 -5Q36 0 28 5L-9 27Q-18 32 -18 22Z", { fill: monochrome.white }),
      ),
    ),
  ];
}

const WHEEL_FRAMES = 45;

/** The wheel runs once round the ring of the sunken button. */
const wheel = (stroke: string) =>
  dialAnimation(
    "LoadingWheelBlue",
    WHEEL_FRAMES,
    circle(RING.radius, {
      stroke,
      width: RING.width,
      at: [0, DOWN.y],
      scale: DOWN.scale,
      turn: keys([0, 0, LINEAR], [WHEEL_FRAMES, 360]),
      trim: { start: keys([15, 0], [WHEEL_FRAMES - 1, 1]), end: keys([0, 0], [30, 1]) },
    }),
  );

const animationsOf = (theme: ShownTheme, wheelColor: string) => ({
  Default: dialAnimation("Default", 37, ...button(theme, [0, UP], [7, DOWN], EASE_OUT)),
  Pressed: dialAnimation("Pressed", 71, ...button(theme, [54, DOWN], [62, UP], OVERSHOOT)),
  LoadingWheelBlue: wheel(wheelColor),
});

export const botAnimations = {
  light: animationsOf("light", blue.blue500),
  dark: animationsOf("dark", blue.blue300),
};
