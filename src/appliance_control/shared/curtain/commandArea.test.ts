import { expect, it } from "vitest";

import { CIRCLE, commandArea } from "./commandArea";

it.each([
  ["a phone", 585, 127, 262],
  ["a low phone", 378, 85, 213],
  ["a window in which they would cover each other", 240, 58, 200],
])("keeps the commands of %s in an equilateral triangle", (_, controlHeight, marginBottom, expected) => {
  const { width, height } = commandArea(controlHeight, marginBottom);
  expect(Math.round(height)).toBe(expected);
  const between = width - CIRCLE;
  expect(Math.hypot(between / 2, height - CIRCLE)).toBeCloseTo(between);
  expect(between).toBeGreaterThanOrEqual(CIRCLE - 0.001);
});
