import {
  type EnergyGraphPoint,
  EnergyGraphUIEnables,
  type EnergyGraphUIState,
  type EnergyPointCache,
} from "@/store/rootState";

import type { Periodicity } from "./windows";

export type EnergySeries = Exclude<keyof EnergyGraphPoint, "fetchedAt">;
export type EnergyTotals = Partial<Record<EnergySeries, number>>;
export type HubPoints = EnergyPointCache[string];

/** A week and a month share the cache of days, but each has its own charges and scores. */
export const periodicity2CacheKey = {
  HOURLY: "hourlyCache",
  DAILY: "dailyCache",
  WEEKLY: "dailyCache",
  MONTHLY: "monthlyCache",
} as const;

export const periodicity2ChargeKey = {
  HOURLY: "hourlyFromGridCharge",
  DAILY: "dailyFromGridCharge",
  WEEKLY: "weeklyFromGridCharge",
  MONTHLY: "monthlyFromGridCharge",
} as const;

export const periodicity2ScoreKey = {
  HOURLY: "hourlySelfConsumptionScore",
  DAILY: "dailySelfConsumptionScore",
  WEEKLY: "weeklySelfConsumptionScore",
  MONTHLY: "monthlySelfConsumptionScore",
} as const;

export const toFetchKey = (deviceId: string, periodicity: Periodicity, date: string, type: "now" | "past") =>
  [deviceId, periodicity, date, type].join();

export const chargeKeys = Object.values(periodicity2ChargeKey);

/** An empty entry counts too; entries are empty after a change of the rate plan. */
export const hasCharges = (graph: EnergyGraphUIState, deviceId: string): boolean =>
  chargeKeys.some((key) => graph[key][deviceId] !== undefined);

const NEEDED_SERIES: [EnergyGraphUIEnables, EnergySeries[]][] = [
  [EnergyGraphUIEnables.Home, ["homeConsumed"]],
  [EnergyGraphUIEnables.Solar, ["fromSolarPower"]],
  [EnergyGraphUIEnables.FuelCell, ["fromFuelCell"]],
  [EnergyGraphUIEnables.Battery, ["fromStorageBattery", "toStorageBattery"]],
  [EnergyGraphUIEnables.Grid, ["fromGrid", "toGrid"]],
  [EnergyGraphUIEnables.EVCD, ["fromEVCD", "toEVCD"]],
];

/** Judges what a hub measures by its earliest cached hour. */
export function getEnergyGraphUIEnables(deviceId: string, hourlyCache: EnergyPointCache): number {
  const points = hourlyCache[deviceId] ?? {};
  const earliest = Object.keys(points).reduce((least, time) => Math.min(least, Number(time)), Infinity);
  const point = points[earliest];
  return NEEDED_SERIES.filter(([, names]) => names.every((name) => point?.[name] !== undefined)).reduce(
    (bits, [bit]) => bits | bit,
    0,
  );
}

/** A series that none of the points carries stays absent, which is not the same as a total of 0. */
export function energySumByType(cache: HubPoints = {}, times: number[]): EnergyTotals {
  const totals: EnergyTotals = {};
  for (const time of times) {
    const { fetchedAt: _, ...energies } = cache[time] ?? { fetchedAt: 0 };
    for (const [name, value] of Object.entries(energies) as [EnergySeries, number | undefined][]) {
      if (value !== undefined) totals[name] = (totals[name] ?? 0) + value;
    }
  }
  return totals;
}
