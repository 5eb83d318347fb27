import { describe, expect, it } from "vitest";

import { toWholeText, valueAt } from "./quantization";

describe("the value at a place of the track", () => {
  it.each([
    // A touch halfway between two stops goes to the lower one.
    { x: 25, length: 100, min: 1, max: 3, step: 1, value: 1 },
    { x: 26, length: 100, min: 1, max: 3, step: 1, value: 2 },
    { x: 140, length: 280, min: 0, max: 5, step: 1, value: 2 },
    { x: 141, length: 280, min: 0, max: 5, step: 1, value: 3 },
    { x: 35, length: 280, min: 6, max: 10, step: 1, value: 6 },
    { x: 140, length: 280, min: 6, max: 10, step: 1, value: 8 },
    { x: -50, length: 100, min: 1, max: 3, step: 1, value: 1 },
    { x: 999, length: 100, min: 1, max: 3, step: 1, value: 3 },
    { x: 100, length: 100, min: 0, max: 10, step: 4, value: 8 },
    { x: 100, length: 100, min: 0, max: 11, step: 4, value: 12 },
    // A track without length offers nothing to choose from.
    { x: 5, length: 0, min: 0, max: 5, step: 1, value: undefined },
    { x: 5, length: 100, min: 0, max: 5, step: 0, value: undefined },
    { x: 5, length: 100, min: 0, max: 5, step: -1, value: undefined },
  ])("$x of $length, from $min to $max by $step, is $value", ({ x, length, min, max, step, value }) => {
    expect(valueAt(x, length, min, max, step)).toBe(value);
  });

  it("is reported as a whole number, halves away from zero", () => {
    expect([2, 2.5, -2.5, 2.4].map(toWholeText)).toEqual(["2", "3", "-3", "2"]);
  });
});
