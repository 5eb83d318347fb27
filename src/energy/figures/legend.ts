import type { TextKey } from "@/i18n";
import type { EnergyChartKey, EnergyGraphMode } from "@/store/rootState";

import type { EnergyTotals } from "../state/graph/caches";
import type { ViewFlags } from "../state/graph/views";
import { chargedTotal, generatedTotal } from "./figures";

export interface LegendEntry {
  /** The title is put together from these words. */
  title: TextKey[];
  kind: EnergyChartKey;
  value: number;
}

const entry = (kind: EnergyChartKey, value: number | undefined, ...title: TextKey[]): LegendEntry[] =>
  value === undefined ? [] : [{ title, kind, value }];

function rowsOf(view: ViewFlags, mode: EnergyGraphMode, totals: EnergyTotals): LegendEntry[][] {
  const home = entry("Home", totals.homeConsumed, "CONSUMPTION_Home");
  const sold = entry("Grid", totals.toGrid, "Sell");
  if (view.summaryVisible)
    return [
      [...home, ...entry("Battery", chargedTotal(totals), "Chg.")],
      mode === "DAY" ? entry("Solar", generatedTotal(totals), "Generation") : sold,
    ];
  if (view.homeVisible) return [home];
  if (view.gridVisible) return [[...entry("Grid", totals.fromGrid, "Buy"), ...sold]];
  if (view.solarOrFuelCellVisible)
    return [
      entry("Solar", totals.fromSolarPower, "Solar Power"),
      entry("FuelCell", totals.fromFuelCell, "EneFarm"),
    ];
  if (!view.batteryOrEVCDVisible) return [];
  return [
    [...entry("EVCD", totals.fromEVCD, "V2H", "Disc."), ...entry("EVCD", totals.toEVCD, "V2H", "Chg.")],
    [
      ...entry("Battery", totals.fromStorageBattery, "Bat.", "Disc."),
      ...entry("Battery", totals.toStorageBattery, "Bat.", "Chg."),
    ],
  ];
}

export type FilterType = "solarOrFuelCell" | "batteryOrEVCD";

/** Where a view shows two kinds of equipment, each has a row and can be switched off. */
export function legendOf(view: ViewFlags, mode: EnergyGraphMode, totals: EnergyTotals) {
  const rows = rowsOf(view, mode, totals).filter((row) => row.length > 0);
  const isFilterable = rows.length === 2 && !view.summaryVisible;
  const type: FilterType = view.solarOrFuelCellVisible ? "solarOrFuelCell" : "batteryOrEVCD";
  return { rows, filterType: isFilterable ? type : undefined };
}
