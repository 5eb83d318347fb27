import { animation, circle, type Curve, glow, group, keys, LINEAR, type Shape } from "@/assets/lottie";
import type { DeviceColor } from "@/model/device";
import type { LottieSource } from "@/platform/lottie";

import { type Family, LIGHTS } from "../shared/hubs/drawings";

/** The hub's light shows one of these states at each step of the set-up. */
export type HubState = "setup" | "connected" | "waitingWiFi" | "updating" | "reset" | "complete";

type Pace = "slow" | "fast";

const BREATHE_IN: Curve = [0.73, 0, 0.37, 1];
const BREATHE_OUT: Curve = [0.785, 0, 0.607, 1];
const SPREAD: Curve = [0.505, 0, 0.504, 1];
const SOFT: Curve = [0.167, 0, 0.667, 1];

const FRAMES = { slow: 240, fast: 34 };
const BREATH = {
  slow: keys([0, 0.2, BREATHE_IN], [120, 1, BREATHE_OUT], [240, 0.2]),
  fast: keys([0, 0.32, BREATHE_IN], [17, 1, BREATHE_IN], [34, 0.32]),
};
const RIPPLE = { from: 11.81, to: 35.43 };

const linear = (...list: [frame: number, value: number][]) =>
  keys(...list.map(([frame, value]) => [frame, value, LINEAR] as const));

function around(family: Family, frames: number, frameRate: number, ...shapes: Shape[]): LottieSource {
  const { canvas, x, y } = LIGHTS[family];
  return animation({ size: [canvas, canvas], frames, frameRate }, group({ at: [x, y] }, ...shapes));
}

function ripples(pace: Pace, radius: number, fill: string): Shape[] {
  if (pace === "fast") {
    const growing = keys([0, radius, SOFT], [7, RIPPLE.from, SPREAD], [24, RIPPLE.to]);
    return [circle(growing, { fill, opacity: linear([7, 1], [24, 0]) })];
  }
  const ripple = (start: number, strength: number) =>
    circle(keys([start, RIPPLE.from, SPREAD], [start + 180, RIPPLE.to]), {
      fill,
      opacity: linear([start, 0.1 * strength], [start + 88.5, (2 / 3) * strength], [start + 180, 0]),
    });
  return [ripple(0, 0.4), ripple(60, 1)];
}

function dot(family: Family, pace: Pace, light: string, disc: string, ripple = light) {
  const { radius } = LIGHTS[family];
  const lit = circle(radius, { fill: light, opacity: BREATH[pace] });
  return around(
    family,
    FRAMES[pace],
    60,
    ...ripples(pace, radius, ripple),
    circle(radius, { fill: disc }),
    lit,
  );
}

const ring = (pace: Pace, stroke: string) =>
  around(
    "ovra3",
    FRAMES[pace],
    60,
    circle(LIGHTS.ovra3.radius, { stroke, width: 9.6, opacity: BREATH[pace] }),
  );

function tivanGlow(pace: Pace) {
  const scale =
    pace === "slow"
      ? keys([0, 0.4, [0.333, 0, 0.527, 0.997]], [60, 1.01741, [0.519, 0.007, 0.667, 1]], [120, 0.4])
      : keys([0, 0.4], [10, 1.00874], [20, 0.4]);
  return around(
    "tivan",
    pace === "slow" ? 120 : 21,
    29.97,
    glow(LIGHTS.tivan.radius, "#FFA928", { scale, opacity: 0.8, core: 0.1 }),
  );
}

const NANO = "#FDC93C";

const nanoSlowBlink = () =>
  around(
    "nano",
    90,
    30,
    circle(2.5, { fill: "#FDF18F", opacity: 0.1 }),
    circle(2.5, { fill: NANO, opacity: linear([0, 0], [30, 1], [89, 0.1]) }),
    circle(linear([0, 2.5], [60, 10]), { fill: NANO, opacity: linear([0, 0], [44, 0.2], [71, 0]) }),
    circle(linear([30, 2.5], [90, 10]), {
      fill: NANO,
      opacity: linear([29, 0], [30, 0.2], [35, 0.4], [74, 0.25], [99, 0]),
    }),
  );

const nanoFastBlink = () =>
  around(
    "nano",
    30,
    30,
    circle(2.5, {
      fill: NANO,
      opacity: keys([0, 0.1], [2, 1], [4, 1], [6, 0.2, SOFT], [15, 0.1], [17, 1], [19, 1], [21, 0.2]),
    }),
    circle(keys([0, 2.5], [3, 10, SOFT], [15, 2.5], [18, 10]), {
      fill: NANO,
      stroke: "#FAB702",
      width: keys([0, 2], [4, 0], [15, 2], [19, 0]),
      opacity: keys([0, 0.1], [3, 0.3], [10, 0, SOFT], [15, 0.1], [18, 0.3], [25, 0]),
    }),
  );

const UNDER_LIGHT: Record<DeviceColor, string> = { white: "#FFFFFF", black: "#1E1E1E", navy: "#0B1B38" };

const ANIMATIONS: Record<Family, Partial<Record<HubState, (color: DeviceColor) => LottieSource>>> = {
  ovra: {},
  energy: {
    setup: () => dot("energy", "slow", "#FFE38F", "#FFC308"),
    connected: () => dot("energy", "fast", "#10C7FF", "#FFFFFF", "#6CD7F8"),
    updating: () => dot("energy", "slow", "#BE8EFF", "#FFFFFF"),
  },
  ovra3: {
    setup: () => ring("slow", "#F8F7B4"),
    connected: () => ring("fast", "#A1FFAB"),
    updating: () => ring("slow", "#D2B1FF"),
  },
  mini2: {
    setup: () => dot("mini2", "slow", "#FFE38F", "#FFC308"),
    connected: (color) =>
      dot("mini2", "fast", "#62F97C", color === "white" ? "#6D7E70" : UNDER_LIGHT[color], "#79FA8F"),
    updating: (color) => dot("mini2", "slow", "#BE8EFF", UNDER_LIGHT[color]),
  },
  tivan: {
    setup: () => tivanGlow("slow"),
    waitingWiFi: () => tivanGlow("slow"),
    connected: () => tivanGlow("fast"),
    updating: () => tivanGlow("fast"),
  },
  nano: {
    setup: nanoSlowBlink,
    updating: nanoSlowBlink,
    connected: nanoFastBlink,
    waitingWiFi: nanoFastBlink,
  },
};

/** A light that is off or steady has no animation. */
export const lightAnimation = (family: Family, state: HubState, color: DeviceColor) =>
  ANIMATIONS[family][state]?.(color);
