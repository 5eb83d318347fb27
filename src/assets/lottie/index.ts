export { animation, box, circle, glow, group, path } from "./shapes";
export type { Canvas, Gradient, Look, Place, Shape } from "./shapes";
export { EASE, EASE_IN, EASE_OUT, HOLD, keys, LINEAR, OVERSHOOT } from "./values";
export type { Curve, Key, Value, XY } from "./values";
