import type { EnergyChartKey } from "@/store/rootState";
import { linePath, type Point } from "@/ui/charts/paths";
import { linearScale, type Range, type Scale } from "@/ui/charts/scales";

import type { ViewFlags } from "../../state/graph/views";
import { type DayCharts, filterByCharge, negated, type Series } from "./series";

export interface Area {
  kind: EnergyChartKey;
  path: string;
  /** An area that lies over others lets them show through. */
  isVeil?: boolean;
}

interface Plot {
  xRange: Range;
  yScale: Scale;
}

/** Places a series so that it spans the plot. No value reaches beyond the plot's upper or lower edge. */
function placer(series: Series, { xRange, yScale }: Plot) {
  const x = linearScale([series[0]?.[0] ?? 0, series.at(-1)?.[0] ?? 0], xRange);
  const y = yScale.copy().clamp(true);
  return (time: number, value: number): Point => [x(time), y(value)];
}

/** The path encloses the area between a series and the zero line, up to the last sample before `now`. */
export function createLineChart(series: Series, plot: Plot, now: number): string {
  const past = series.filter(([time]) => time < now);
  const [first, last] = [past[0], past.at(-1)];
  if (!first || !last) return "";
  const place = placer(series, plot);
  return linePath([place(first[0], 0), ...past.map((point) => place(...point)), place(last[0], 0)]);
}

/**
 * Finds the stretches where a series is not 0, each with the 0 at either end. Elsewhere its outline would
 * only paint over that of the layer below.
 */
function filledStretches(series: Series): [from: number, until: number][] {
  const stretches: [number, number][] = [];
  for (const [index, [, value]] of series.entries()) {
    if (value === 0) continue;
    const last = stretches.at(-1);
    if (last && last[1] > index) last[1] = index + 2;
    else stretches.push([Math.max(0, index - 1), index + 2]);
  }
  return stretches;
}

/** Each layer lies on the ones before it. A layer that isn't as long as the first one can't be matched, and is left out. */
function stackedAreas(layers: [EnergyChartKey, Series][], plot: Plot): Area[] {
  const length = layers[0]?.[1].length;
  const fitting = layers.filter(([, series]) => series.length > 0 && series.length === length);
  return fitting.map(([kind, series], layer) => {
    const place = placer(series, plot);
    const below = fitting.slice(0, layer);
    const baseAt = (index: number) => below.reduce((total, [, other]) => total + (other[index]?.[1] ?? 0), 0);
    const tops = series.map(([time, value], index) => place(time, baseAt(index) + value));
    const bases = series.map(([time], index) => place(time, baseAt(index)));
    const outlines = filledStretches(series).map(
      (stretch) => `${linePath([...tops.slice(...stretch), ...bases.slice(...stretch).reverse()])}Z`,
    );
    return { kind, path: outlines.join("") };
  });
}

/** Stacks what the home used and what went into its batteries, beside what it generated. */
export function summaryAreas({ home, batteryOrEVCD, solarOrFuelCell }: DayCharts, plot: Plot): Area[] {
  const used: [EnergyChartKey, Series][] = [
    ["Home", home],
    ["Battery", filterByCharge(batteryOrEVCD)],
  ];
  const measured = used.filter(([, series]) => series.length > 0);
  const generated = stackedAreas([["Solar", solarOrFuelCell]], plot);
  return [...stackedAreas(measured, plot), ...generated.map((area) => ({ ...area, isVeil: true }))];
}

/** What flows into the home stands above the zero line, and what flows out hangs below it. */
export function viewAreas(charts: DayCharts, view: ViewFlags, plot: Plot, now: number): Area[] {
  const upward = (kind: EnergyChartKey, series: Series) => stackedAreas([[kind, series]], plot);
  const signed = (kind: EnergyChartKey, series: Series) => ({
    kind,
    path: createLineChart(series, plot, now),
  });
  if (view.summaryVisible) return summaryAreas(charts, plot);
  if (view.homeVisible) return upward("Home", charts.home);
  if (view.solarOrFuelCellVisible)
    return [...upward("Solar", charts.solar), ...upward("FuelCell", charts.fuelCell)];
  if (view.gridVisible) return [signed("Grid", charts.grid)];
  if (view.batteryOrEVCDVisible)
    return [signed("Battery", negated(charts.battery)), signed("EVCD", negated(charts.evcd))];
  return [];
}
