/*
 * Builds the animation that takes the gauge's place while a charger command is under way, once for
 * each theme when the module loads. Size, radius and stroke width come from the gauge itself, so
 * the ring keeps its place when one replaces the other.
 */
import { animation, circle, keys, path } from "@/assets/lottie";
import { CommonColors } from "@/ui/theme";

import { GAUGE, GAUGE_TRACKS, SVG_CIRCULAR_PROGRESS_SIZE as SIZE } from "../battery/SvgCircularProgress";

const FRAMES = 48;
/**
 * A stroke spreads evenly to both sides of its radius. With edges at 40 and 50, a radius of 45 and
 * a width of 10 fill the ring exactly.
 */
const RADIUS = (GAUGE.outer + GAUGE.inner) / 2;
const { green300 } = CommonColors.green;

/** A pass begins and ends with the empty gauge, so that passes join, and the gauge returns without a jump. */
const waitingAnimation = (track: string) =>
  animation(
    { name: "Waiting", size: [SIZE, SIZE], frames: FRAMES, centred: true },
    circle(RADIUS, { stroke: track, width: GAUGE.outer - GAUGE.inner }),
    circle(RADIUS, {
      stroke: green300,
      width: keys([0, 0], [8, 26], [FRAMES - 9, 26], [FRAMES - 1, 0]),
      trim: { start: keys([12, 0], [FRAMES - 3, 0.999]), end: keys([0, 0.001], [34, 1]) },
    }),
    path("M7 -32L-19 5H-2L-7 32L19 -5H2Z", {
      fill: green300,
      stroke: green300,
      width: 5,
      scale: keys([0, 0.85], [FRAMES / 2, 1.05], [FRAMES, 0.85]),
    }),
  );

export const waitingAnimations = {
  light: waitingAnimation(GAUGE_TRACKS.light),
  dark: waitingAnimation(GAUGE_TRACKS.dark),
};
