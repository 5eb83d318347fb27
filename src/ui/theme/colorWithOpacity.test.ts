import { expect, it } from "vitest";

import { colorWithOpacity } from "./colorWithOpacity";

it.each([
  ["#32aed7", 0.6, false, "#32aed799"],
  ["#D8D8D8", 0.7, false, "#D8D8D8B3"],
  ["#D8D8D8", 0.05, false, "#D8D8D80D"],
  ["#D8D8D8", 1, false, "#949494"],
  ["#D8D8D8", 1, true, "#FF007F"],
  ["red", 0.5, false, "red"],
  ["red", 0.5, true, "#FF007F"],
])("%s at %d (staff: %s) is %s", (color, opacity, isStaff, result) => {
  expect(colorWithOpacity(color, opacity, isStaff)).toBe(result);
});
