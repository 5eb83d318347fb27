/*
 * Checks the chart calculations without rendering anything. The day tests send raw power through
 * composeInstantaneousCharts and viewAreas and compare the resulting path strings, while the bar
 * tests send energy totals through layersOf and createHistogramData and compare where the bars
 * end. Expected values are small enough to work out by hand, so a change of stacking order, sign
 * or scale shows up directly.
 */
import { describe, expect, it } from "vitest";

import type { InstantaneousPower } from "@/api/client";
import { EnergyGraphVisible, initialEnergyGraphUIState } from "@/store/rootState";
import { linearScale, valueScale } from "@/ui/charts/scales";

import { getEnergyVisible } from "../state/graph/views";
import { createHistogramData, highestBar, layersOf } from "./bars/histogram";
import { viewAreas } from "./day/areas";
import { composeInstantaneousCharts } from "./day/series";

const viewOf = (visible: EnergyGraphVisible) => getEnergyVisible(visible, 63);
/**
 * The position of a value becomes its time, and null stands for a gap.
 */
const series = (...values: (number | null)[]) =>
  values.map((value, time): [number, number | null] => [time, value]);

describe("a day", () => {
  // This plot scales nothing: a point's x is its time and its y is its value.
  const plain = { xRange: [0, 2] as const, yScale: linearScale([-9, 9], [-9, 9]) };
  // Times stay unscaled only for three samples, since the first and last are stretched over the x
  // range 0 to 2. The default `now` lies after them, so nothing is cut off.
  const draw = (power: InstantaneousPower, visible: EnergyGraphVisible, now = 9) =>
    viewAreas(composeInstantaneousCharts(power), viewOf(visible), plain, now).map(
      ({ kind, path }) => `${kind} ${path}`,
    );

  it("stacks charging on consumption, and draws generation from zero", () => {
    const power = {
      home_consumed: series(1, 1, 1),
      battery: series(-1, -1, 2),
      evcd: series(0, 0, 1),
      fuel_cell: series(2, 2, 2),
    };
    // Battery and car add up to -1, -1, 3, of which only the charging 0, 0, 3 is kept. On a
    // consumption of 1 its top reaches 4, and its outline starts at time 1, the last zero before
    // the charging.
    expect(draw(power, "Summary")).toEqual([
      "Home M0 1L1 1L2 1L2 0L1 0L0 0Z",
      "Battery M1 1L2 4L2 1L1 1Z",
      "Solar M0 2L1 2L2 2L2 0L1 0L0 0Z",
    ]);
    // The highest stack is at time 2: 1 consumed, 2 into the battery and 1 into the car.
    expect(composeInstantaneousCharts(power).maxY).toBe(4);
    // The battery's two samples make the sum two long, which doesn't match Home's three, so that
    // layer is dropped.
    expect(draw({ ...power, battery: series(1, 1) }, "Summary")).toHaveLength(2);
  });

  it("puts buying and discharging above zero, and ends them at the present", () => {
    // At 1.5 the samples of times 0 and 1 have passed, and the 5 at time 2 is left out.
    expect(draw({ grid: series(2, -1, 5) }, "Grid", 1.5)).toEqual(["Grid M0 0L0 2L1 -1L1 0"]);
    expect(draw({ battery: series(2, -1, 0) }, "batteryOrEVCD")[0]).toBe("Battery M0 0L0 -2L1 1L2 0L2 0");
    // With no sample before `now` the area is still listed, but its path is empty.
    expect(draw({ grid: series(2, -1, 5) }, "Grid", 0)).toEqual(["Grid "]);
  });

  // The cases cover no samples, zeros, gaps, negative values, a huge value beside a small one, and
  // a single sample, whose series starts and ends at the same time.
  it.each([[[]], [[0, 0]], [[null, 1, null]], [[-4, -2]], [[1e12, 3]], [[7]]])(
    "keeps %j inside the plot",
    (values) => {
      const one = series(...values);
      const charts = composeInstantaneousCharts({
        home_consumed: one,
        grid: one,
        battery: one,
        solar: one,
        evcd: [],
      });
      for (const view of Object.values(EnergyGraphVisible).map(viewOf)) {
        const yScale = valueScale([view.onlyPlus ? 0 : -charts.maxY, charts.maxY], 100, 0);
        const paths = viewAreas(charts, view, { xRange: [0, 100], yScale }, 9).map(({ path }) => path);
        const numbers = paths
          .join(" ")
          .split(/[MLZ ]/)
          .filter(Boolean)
          .map(Number);
        // The negated condition also catches NaN, which would slip through a test for below 0 or
        // above 100.
        expect(numbers.filter((number) => !(number >= 0 && number <= 100))).toEqual([]);
      }
    },
  );
});

describe("bars", () => {
  const energies = { homeConsumed: 10, fromGrid: 12, toGrid: 3, fromSolarPower: 6, fromFuelCell: 1 };
  const stored = { fromStorageBattery: 2, toStorageBattery: 4, fromEVCD: 1, toEVCD: 5 };
  const points = { 1: { fetchedAt: 0, ...energies, ...stored } };
  const { chartVisible } = initialEnergyGraphUIState;

  // Ends accumulate on each side of zero: the summary goes 10, then 10 + 4 + 5 = 19, then 19 + 3 =
  // 22. With Solar switched off, FuelCell starts from zero and ends at 1.
  it.each([
    ["Summary", {}, "Home 10, Battery 19, Grid 22"],
    ["SolarOrFuelCell", {}, "Solar 6, FuelCell 7"],
    ["SolarOrFuelCell", { Solar: false }, "FuelCell 1"],
    ["batteryOrEVCD", {}, "Battery 2, EVCD 3, Battery -4, EVCD -9"],
    ["Grid", {}, "Grid 12, Grid -3"],
  ] as const)("of the view %s with %j end at %s", (visible, switches, expected) => {
    const data = createHistogramData(
      points,
      [1, 2],
      layersOf(viewOf(visible), { ...chartVisible, ...switches }),
    );
    expect(data.map(({ kind, ends }) => `${kind} ${ends[0]}`).join(", ")).toBe(expected);
    // Time 2 has no point, so its bars stay at the zero line.
    expect(data.every(({ ends }) => ends[1] === 0)).toBe(true);
  });

  // The summary adds 10 + 4 + 5 + 3. Otherwise fromGrid is highest with 12, and without it
  // homeConsumed with 10. A time without a point leaves the minimum of 0.1.
  it.each([
    [[1], true, false, 22],
    [[1], false, false, 12],
    [[1], false, true, 10],
    [[2], false, false, 0.1],
  ])("of the times %j share a scale (summary %s, home only %s)", (times, isSummary, isHomeOnly, highest) => {
    expect(highestBar(points, times, { isSummary, isHomeOnly })).toBe(highest);
  });
});
