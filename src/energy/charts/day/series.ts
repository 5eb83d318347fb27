import type { InstantaneousPower } from "@/api/client";
import type { TimeSeries } from "@/api/japanTime";

import { DEFAULT_MAX_Y } from "../constants";

export type Series = [time: number, kilowatts: number][];

const valueAt = (series: TimeSeries | undefined, index: number) => series?.[index]?.[1] ?? 0;

/** The series of one answer are aligned by position. A gap, or the end of a shorter series, counts as 0. */
function sum(...all: (TimeSeries | undefined)[]): Series {
  const times = all.find((series) => series?.length) ?? [];
  return times.map(([time], index) => [
    time,
    all.reduce((total, series) => total + valueAt(series, index), 0),
  ]);
}

export const negated = (series: Series): Series => series.map(([time, value]) => [time, 0 - value]);

/** Keeps only the charging of a series in which discharging is positive, as a positive amount. */
export const filterByCharge = (series: Series): Series =>
  series.map(([time, value]) => [time, Math.max(0, -value)]);

/** All views of a day share one scale, so that switching between them compares like with like. */
function highestPower(power: InstantaneousPower): number {
  const length = Math.max(0, ...Object.values(power).map((series) => series?.length ?? 0));
  let highest = DEFAULT_MAX_Y;
  for (let index = 0; index < length; index += 1) {
    const at = (name: keyof InstantaneousPower) => valueAt(power[name], index);
    highest = Math.max(
      highest,
      at("home_consumed") + Math.max(0, at("battery")) + Math.max(0, at("evcd")),
      Math.abs(at("solar") + at("fuel_cell")),
      Math.abs(at("battery") + at("evcd")),
      Math.abs(at("grid")),
    );
  }
  return highest;
}

/** What the hub doesn't measure becomes an empty series. */
export const composeInstantaneousCharts = (power: InstantaneousPower = {}) => ({
  home: sum(power.home_consumed),
  grid: sum(power.grid),
  solar: sum(power.solar),
  fuelCell: sum(power.fuel_cell),
  battery: sum(power.battery),
  evcd: sum(power.evcd),
  solarOrFuelCell: sum(power.solar, power.fuel_cell),
  batteryOrEVCD: negated(sum(power.battery, power.evcd)),
  maxY: highestPower(power),
});

export type DayCharts = ReturnType<typeof composeInstantaneousCharts>;
