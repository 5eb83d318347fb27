import { clamp } from "@/model/values";

/** Gives how far along the track a touch is, from 0 to 1. */
const toNormalize = (x: number, length: number): number => clamp(x, 0, length) / length;

export const valueToPositionX = (value: number, min: number, max: number, length: number): number =>
  ((value - min) / (max - min)) * length;

/** Rounds to the nearest stop, counted from `min`. Halfway between two stops the lower one wins. */
function quantization(ratio: number, min: number, max: number, step: number): number {
  const distance = (max - min) * ratio;
  return min + Math.max(0, Math.ceil((distance - step / 2) / step)) * step;
}

/** Returns the value at a position on the track, or undefined when the scale or the track is unusable. */
export function valueAt(
  x: number,
  length: number,
  min: number,
  max: number,
  step: number,
): number | undefined {
  if (!(length > 0 && step > 0 && max > min)) return undefined;
  return quantization(toNormalize(x, length), min, max, step);
}

/** Analytics gets a whole number, with halves rounded away from zero. */
export const toWholeText = (value: number): string => String(Math.sign(value) * Math.round(Math.abs(value)));
