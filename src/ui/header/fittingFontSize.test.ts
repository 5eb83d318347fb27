import { expect, it } from "vitest";

import { fittingFontSize } from "./fittingFontSize";

it.each([
  ["", 132, 20],
  ["Curtains", 132, 20],
  ["Ceiling projector", 202, 20],
  ["Ceiling projector", 132, 16],
  ["リビングのエアコン", 202, 20],
  ["リビングのエアコン", 132, 14],
  ["The air conditioner in the living room", 132, 14],
])("draws %j in a width of %i at size %i", (line, width, size) => {
  expect(fittingFontSize(line, width, 20)).toBe(size);
});
