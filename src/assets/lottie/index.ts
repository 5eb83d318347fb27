export { animation, box, circle, glow, group, path } from "./shapes";
export type { Canvas, Place, Shape } from "./shapes";
export { EASE_IN, EASE_OUT, HOLD, keys, LINEAR, OVERSHOOT } from "./values";
export type { Curve } from "./values";
