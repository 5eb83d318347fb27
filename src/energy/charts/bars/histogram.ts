import type { EnergyChartKey } from "@/store/rootState";

import type { EnergySeries, EnergyTotals, HubPoints } from "../../state/graph/caches";
import type { ViewFlags } from "../../state/graph/views";
import { DEFAULT_MAX_Y } from "../constants";

/** A layer is one colour of a bar. It adds up some series and extends to one side of the zero line. */
interface Layer {
  kind: EnergyChartKey;
  series: EnergySeries[];
  side: 1 | -1;
}

const up = (kind: EnergyChartKey, ...series: EnergySeries[]): Layer => ({ kind, series, side: 1 });
const down = (kind: EnergyChartKey, ...series: EnergySeries[]): Layer => ({ kind, series, side: -1 });

/** Lists a view's layers, nearest to the zero line first. The summary shows where a day's energy went. */
export function layersOf(view: ViewFlags, chartVisible: Record<EnergyChartKey, boolean>): Layer[] {
  const switchedOn = (...layers: Layer[]) => layers.filter(({ kind }) => chartVisible[kind]);
  if (view.summaryVisible)
    return [up("Home", "homeConsumed"), up("Battery", "toStorageBattery", "toEVCD"), up("Grid", "toGrid")];
  if (view.homeVisible) return switchedOn(up("Home", "homeConsumed"));
  if (view.solarOrFuelCellVisible)
    return switchedOn(up("Solar", "fromSolarPower"), up("FuelCell", "fromFuelCell"));
  if (view.gridVisible) return switchedOn(up("Grid", "fromGrid"), down("Grid", "toGrid"));
  if (!view.batteryOrEVCDVisible) return [];
  return switchedOn(
    up("Battery", "fromStorageBattery"),
    up("EVCD", "fromEVCD"),
    down("Battery", "toStorageBattery"),
    down("EVCD", "toEVCD"),
  );
}

const total = (point: EnergyTotals | undefined, series: EnergySeries[]) =>
  series.reduce((sum, name) => sum + (point?.[name] ?? 0), 0);

const SUMMARY_BAR: EnergySeries[][] = [["homeConsumed", "toStorageBattery", "toEVCD", "toGrid"]];
const OTHER_BARS: EnergySeries[][] = [
  ["homeConsumed"],
  ["fromSolarPower", "fromFuelCell"],
  ["fromGrid"],
  ["toGrid"],
  ["fromStorageBattery", "fromEVCD"],
  ["toStorageBattery", "toEVCD"],
];

/** All views but the summary share one scale, so series that are switched off still count for the highest bar. */
export function highestBar(
  points: HubPoints | undefined,
  times: number[],
  { isSummary, isHomeOnly }: { isSummary: boolean; isHomeOnly: boolean },
): number {
  const bars = isSummary ? SUMMARY_BAR : OTHER_BARS.filter(([name]) => !(isHomeOnly && name === "fromGrid"));
  const lengths = times.flatMap((time) => bars.map((series) => Math.abs(total(points?.[time], series))));
  return Math.max(DEFAULT_MAX_Y, ...lengths);
}

/**
 * Computes where each layer's bar ends at each time. Every bar begins at the zero line, so the layers look
 * stacked when they are painted in reverse order.
 */
export function createHistogramData(points: HubPoints | undefined, times: number[], layers: Layer[]) {
  const reached = times.map(() => ({ above: 0, below: 0 }));
  return layers.map(({ kind, series, side }) => ({
    kind,
    ends: reached.map((bar, index) => {
      const value = side * total(points?.[times[index] ?? 0], series);
      if (value === 0) return 0;
      return value > 0 ? (bar.above += value) : (bar.below += value);
    }),
  }));
}
