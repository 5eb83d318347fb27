/*
 * Compares whole outlines for two subpaths and checks the error for a relative command.
 */
import { expect, it } from "vitest";

import { toOutlines } from "./outline";

// The Q runs from (9, 0) by (9, -9) to (18, -9). Its cubic handles lie two thirds of the way to
// the control point, hence [0, -6] and [-6, 0].
it("turns path data into corners whose handles are relative to them", () => {
  expect(toOutlines("M0 0H9Q9-9 18,-9C20 -9 22 -7 22 -5Z M1.5 .5V4")).toEqual([
    {
      c: true,
      v: [
        [0, 0],
        [9, 0],
        [18, -9],
        [22, -5],
      ],
      i: [
        [0, 0],
        [0, 0],
        [-6, 0],
        [0, -2],
      ],
      o: [
        [0, 0],
        [0, -6],
        [2, 0],
        [0, 0],
      ],
    },
    {
      c: false,
      v: [
        [1.5, 0.5],
        [1.5, 4],
      ],
      i: [
        [0, 0],
        [0, 0],
      ],
      o: [
        [0, 0],
        [0, 0],
      ],
    },
  ]);
});

it("refuses a command that it would draw wrongly", () => {
  expect(() => toOutlines("M0 0l5 5")).toThrow('"l"');
});
