import { expect, it } from "vitest";

import { getEnergyVisible } from "../state/graph/views";
import { formatKilowattHours, placeLabels, smallestTotal, toShares } from "./figures";
import { legendOf } from "./legend";

it.each([
  [12.44, 3.2, "WEEK", "12.4"],
  [1204.4, 15.6, "YEAR", "1,204"],
  [120.44, 15.6, "DAY", "120.4"],
  [12.02, 0, "DAY", "12"],
] as const)("writes %d beside %d in %s as %s", (value, smallest, mode, text) => {
  expect(formatKilowattHours(value, smallest, mode)).toBe(text);
});

it("keeps the legend's decimals where nothing was charged", () => {
  expect(smallestTotal({ homeConsumed: 50, toGrid: 0, toEVCD: 12 })).toBe(12);
  expect(smallestTotal({ homeConsumed: 50 })).toBe(0);
});

it.each([
  [[33.33, 33.33, 33.34], "34% 68, 34% 68, 32% 64"],
  [[50.5, 49.4, 0.1], "51% 102, 50% 100, <1% 0"],
  [[7, 0, 93], "7% 14, 93% 186"],
  [[0, 5, -1], "100% 200"],
  [[0, 0], ""],
])("splits a bar of %j into %s", (energies, shares) => {
  const items = energies.map((energy) => ({ energy }));
  expect(
    toShares(items, 200)
      .map(({ label, width }) => `${label} ${width}`)
      .join(", "),
  ).toBe(shares);
});

it.each([
  [
    [50, 150, 250],
    [30, 130, 230],
  ],
  [
    [1, 3, 150],
    [0, 48, 130],
  ],
  [
    [148, 297, 299],
    [128, 212, 260],
  ],
])("keeps the labels of shares around %j apart and inside", (middles, lefts) => {
  expect(
    placeLabels(
      middles.map((middle) => ({ middle, width: 40 })),
      300,
    ),
  ).toEqual(lefts);
});

it("offers the filter only where a view has two kinds of equipment", () => {
  const solar = getEnergyVisible("SolarOrFuelCell", 63);
  expect(legendOf(solar, "DAY", { fromSolarPower: 1 }).filterType).toBeUndefined();
  expect(legendOf(solar, "DAY", { fromSolarPower: 1, fromFuelCell: 0 }).filterType).toBe("solarOrFuelCell");
  expect(legendOf(getEnergyVisible("Summary", 63), "DAY", { homeConsumed: 1 }).filterType).toBeUndefined();
});
