/*
 * Pins the limits at which the layout changes: size classes, screen types, bottom space and the
 * grid of appliances. The cases sit on both sides of a limit where they can, so moving a limit by
 * one breaks a test.
 */
import { describe, expect, it } from "vitest";

import { adaptiveStyle } from "./adaptiveStyle";
import { calcApplianceGrid } from "./applianceGrid";
import { calculateBottomSpace, ScreenType, whichScreenType } from "./screenType";
import { calcMaxWidth, calcMode } from "./sizeClasses";

const size = (width: number, height: number) => ({ width, height });

describe("size classes", () => {
  // The square window takes the landscape limits, where 800 is not above 840 for the width but is
  // above 768 for the height.
  it.each([
    [600, 900, "compact", "regular"],
    [601, 900, "regular", "regular"],
    [840, 600, "compact", "compact"],
    [841, 769, "regular", "regular"],
    [800, 800, "compact", "regular"],
  ])("%i × %i is %s by %s", (width, height, widthClass, heightClass) => {
    expect(calcMode(size(width, height))).toEqual({ width: widthClass, height: heightClass });
  });

  // A regular window loses 90 from its shorter side, 1024 - 90 = 934, and a compact one 32 from
  // its width. The phone on its side counts as 600 high: 600 - 90 = 510.
  it("leaves a margin that depends on the class", () => {
    expect(calcMaxWidth(size(1024, 1366))).toBe(934);
    expect(calcMaxWidth(size(390, 844))).toBe(358);
    expect(calcMaxWidth(size(844, 390))).toBe(510);
  });

  it("centres a column on a tablet, but not inside a modal sheet", () => {
    const window = size(1366, 1024);
    const options = {
      sizeClasses: calcMode(window),
      window,
      baseStyle: { flex: 1 },
      compactStyle: { padding: 16 },
    };
    expect(adaptiveStyle(options)).toEqual([{ flex: 1 }, { width: 934, alignSelf: "center" }]);
    expect(adaptiveStyle({ ...options, isDisplayedAsModal: true })).toEqual([{ flex: 1 }, { padding: 16 }]);
  });
});

it.each([
  [320, ScreenType.TinyPhone],
  [321, ScreenType.Phone],
  [433, ScreenType.Phone],
  [434, ScreenType.Tablet],
])("a window %i wide is of type %i", (width, type) => {
  expect(whichScreenType(width)).toBe(type);
});

it.each([
  [0, undefined, 24],
  [34, undefined, 34],
  [10, undefined, 24],
  [10, 16, 16],
])("above a bottom inset of %s (at least %s) stay %i free", (inset, minimum, space) => {
  expect(calculateBottomSpace(inset, minimum)).toBe(space);
});

describe("the grid of appliances", () => {
  // On the phone 375 - 32 = 343 holds only two cells of 164, so the minimum of three columns
  // applies. The tablet sheet uses cells of 131.2, and 700 holds five.
  it.each([
    ["spans a phone", size(375, 600), size(375, 812), false, 3, 343 / 3 - 8],
    ["in a narrower list on a tablet", size(1024, 900), size(1366, 1024), false, 6, 1024 / 6 - 8],
    ["in a sheet on a tablet", size(700, 600), size(820, 1180), true, 5, 700 / 5 - 8],
    ["in a sheet on a phone", size(500, 600), size(510, 800), true, 3, 500 / 3 - 8],
  ])("%s", (_, list, window, useModal, numColumns, side) => {
    const grid = calcApplianceGrid(list, window, useModal);
    expect(grid.numColumns).toBe(numColumns);
    expect(grid.width).toBeCloseTo(side);
    expect(grid.height).toBe(grid.width);
  });
});
