import { expect, it } from "vitest";

import { CIRCLE, commandArea } from "./commandArea";

it.each([
  ["a phone", 585, 844, 262],
  ["a low phone", 378, 568, 213],
  ["a window in which the circles would overlap", 240, 390, 179],
])("keeps the commands of %s in an equilateral triangle", (_, controlHeight, windowHeight, expected) => {
  const { width, height } = commandArea(controlHeight, windowHeight);
  expect(Math.round(height)).toBe(expected);
  const between = width - CIRCLE;
  expect(Math.hypot(between / 2, height - CIRCLE)).toBeCloseTo(between);
  expect(between).toBeGreaterThanOrEqual(CIRCLE - 0.001);
});
