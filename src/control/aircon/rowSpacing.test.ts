/*
 * Checks rows that fit, move together or scroll. Five buttons at 390 leave (390 - 32 - 325) / 4 =
 * 8.25, just above the smallest gap.
 */
import { expect, it } from "vitest";

import { rowSpacing } from "./rowSpacing";

it.each([
  [1, 320, { gap: 15, scrolls: false }],
  [4, 320, { gap: 28 / 3, scrolls: false }],
  [4, 390, { gap: 15, scrolls: false }],
  [5, 390, { gap: 8.25, scrolls: false }],
  [5, 320, { gap: 25.5, scrolls: true }],
  [6, 390, { gap: 20.375, scrolls: true }],
  [6, 820, { gap: 15, scrolls: false }],
])("places %i buttons in a window %i wide", (count, width, spacing) => {
  expect(rowSpacing(count, width)).toEqual(spacing);
});
