import { describe, expect, it } from "vitest";

import { dropPlace, moveItem, scrollStep, shiftOf } from "./places";

const rows = [0, 80, 160, 260].map((y, index) => ({ y, height: index === 2 ? 100 : 80 }));

describe("dragging a row", () => {
  it.each([
    { from: 0, distance: 0, place: 0 },
    { from: 0, distance: 39, place: 0 },
    { from: 0, distance: 41, place: 1 },
    { from: 0, distance: 135, place: 2 },
    { from: 0, distance: 9999, place: 3 },
    { from: 3, distance: -49, place: 3 },
    { from: 3, distance: -51, place: 2 },
    { from: 3, distance: -9999, place: 0 },
    { from: 1, distance: -39, place: 1 },
    { from: 1, distance: -41, place: 0 },
  ])("of place $from by $distance drops it at $place", ({ from, distance, place }) => {
    expect(dropPlace(rows, from, distance)).toBe(place);
  });

  it.each([
    { from: 0, to: 2, order: "bcad" },
    { from: 3, to: 1, order: "adbc" },
    { from: 1, to: 1, order: "abcd" },
  ])("from $from to $to makes the others end up where they made way to", ({ from, to, order }) => {
    const items = ["a", "b", "c", "d"];
    expect(moveItem(items, from, to).join("")).toBe(order);
    items.forEach((item, index) => {
      if (index !== from) expect(index + shiftOf(index, from, to, 1)).toBe(order.indexOf(item));
    });
  });

  it("scrolls the list only near its edges", () => {
    expect([scrollStep(10, 90, 400, 8), scrollStep(100, 180, 400, 8), scrollStep(330, 410, 400, 8)]).toEqual([
      -8, 0, 8,
    ]);
  });
});
