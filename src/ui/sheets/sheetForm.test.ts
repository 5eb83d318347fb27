import { describe, expect, it } from "vitest";

import { arrowPlace } from "./balloonArrow";
import { isDialogForm, sheetHeight } from "./sheetForm";

describe("a sheet", () => {
  it.each([
    [768, 1024, true],
    [390, 844, false],
    [844, 390, true],
    [800, 390, false],
  ])("in a window of %i by %i is a dialog: %s", (width, height, isDialog) => {
    expect(isDialogForm({ width, height })).toBe(isDialog);
  });

  it.each([
    ["60%", 300, 300],
    ["60%", 80, 480],
    ["60%", 800, 480],
    ["90%", 0, 720],
    [undefined, undefined, 720],
  ])("of %s and the fixed height %s is %s high in a window of 800", (share, fixed, height) => {
    expect(sheetHeight(800, share, fixed)).toBe(height);
  });
});

it.each([
  [undefined, 48],
  [2, 0],
  [50, 46],
  [150, 96],
])("an arrow %s from the left of a balloon of 100 stands at %i", (fromLeft, left) => {
  expect(arrowPlace(40, 100, fromLeft).left).toBe(left);
});
