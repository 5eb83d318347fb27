/*
 * Checks the two pure functions that prepare live power for display: the grouping and sums of
 * liveRows, and the signs of directionsOf.
 */
import { expect, it } from "vitest";

import { directionsOf } from "./flow";
import { liveRows } from "./liveRows";

// The fuel cell is passed first, yet Solar leads the labels, because the order comes from the
// groups. The water heater belongs to no group and drops out.
it("gives kinds of one group one row, with the sum of what is known", () => {
  const types = ["EL_FUEL_CELL", "EL_SOLAR_POWER", "EL_EVCD", "EL_INSTANTANEOUS_WATER_HEATER"];
  expect(liveRows(types, { fuelCell: 700 })).toMatchObject([
    { labels: ["Solar", "EneFarm"], color: "Solar", watts: 700 },
    { labels: ["V2H"], color: "EVCD", watts: undefined },
  ]);
  expect(liveRows(["EL_STORAGE_BATTERY", "EL_EVCD"], { battery: -300, evcd: 100 })).toMatchObject([
    { labels: ["V2H", "Battery"], color: "Battery", watts: -200 },
  ]);
});

// The fuel cell's direction is undefined, and toEqual ignores such properties, so the expected
// object leaves it out.
it("runs a flow by its sign, generation always outwards, and none at 0", () => {
  expect(directionsOf({ home: 5, solar: 800, fuelCell: 0, battery: 300, evcd: -1, grid: -800 })).toEqual({
    Home: 1,
    Solar: -1,
    Battery: 1,
    EVCD: -1,
    Grid: -1,
  });
});
