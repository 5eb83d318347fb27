/*
 * Checks the grid's arithmetic both ways, from a slot to its corner and from a dragged corner back
 * to a slot, and the cell size for a given width.
 */
import { expect, it } from "vitest";

import { nearestSlot, placeOf, toGridCells } from "./gridCells";

// A fourth column needs 4 * 164 = 656, so 655 still has three.
it.each([
  [312, 3, 104],
  [351, 3, 117],
  [491, 3, 163.67],
  [492, 3, 164],
  [655, 3, 218.33],
  [656, 4, 164],
  [686, 4, 171.5],
])("a grid %d wide has %d columns of %d", (width, columns, cellWidth) => {
  const cells = toGridCells(width);
  expect(cells.columns).toBe(columns);
  expect(cells.width).toBeCloseTo(cellWidth, 2);
  expect(cells.height).toBeCloseTo(cellWidth + 8, 2);
});

// The grid has three columns of 100 and rows of 108.
const cells = toGridCells(300);

// With seven items the last slot is 6. The corner at (200, 200) is only 16 from where slot 8 would
// be, but slot 5 at (200, 108), 92 away, is the nearest that exists.
it.each([
  ["stays while its own slot is nearest", { x: 149, y: 0 }, 1, 1],
  ["stays when another slot is just as near", { x: 50, y: 0 }, 1, 1],
  ["takes the nearest slot", { x: 110, y: 100 }, 0, 4],
  ["takes the earlier of two equally near ones", { x: 150, y: 0 }, 5, 1],
  ["takes no slot a cell's width away", { x: 100, y: 316 }, 0, 0],
  ["takes no slot beyond the last", { x: 200, y: 200 }, 0, 5],
])("a dragged cell %s", (_, corner, own, slot) => {
  expect(nearestSlot(corner, own, 7, cells)).toBe(slot);
});

it("fills rows from the left", () => {
  expect([0, 2, 3, 7].map((slot) => placeOf(slot, cells))).toEqual([
    { x: 0, y: 0 },
    { x: 200, y: 0 },
    { x: 0, y: 108 },
    { x: 100, y: 216 },
  ]);
});
