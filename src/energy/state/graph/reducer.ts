import type { ElectricityTimeSeries, TimeSeries } from "@/api/japanTime";
import type { Weather } from "@/model/energy";
import { clamp } from "@/model/values";
import type { ActionOf, AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { type EnergyGraphUIState, initialEnergyGraphUIState } from "@/store/rootState";
import { toLocalDay } from "@/store/toLocalDay";

import {
  chargeKeys,
  type EnergySeries,
  type HubPoints,
  periodicity2CacheKey,
  periodicity2ChargeKey,
  periodicity2ScoreKey,
} from "./caches";
import {
  getCacheDateKey,
  getPeriodicityFromMode,
  isSameWindow,
  minMaxPointFromAllPoint,
  type Periodicity,
  startOfDay,
  stepWindow,
  toUnix,
} from "./windows";

const SERIES: Record<string, EnergySeries> = {
  home_consumed: "homeConsumed",
  from_grid: "fromGrid",
  to_grid: "toGrid",
  from_solar_power: "fromSolarPower",
  from_fuel_cell: "fromFuelCell",
  from_storage_battery: "fromStorageBattery",
  to_storage_battery: "toStorageBattery",
  from_evcd: "fromEVCD",
  to_evcd: "toEVCD",
};

function withSeries(held: HubPoints | undefined, res: ElectricityTimeSeries, fetchedAt: number): HubPoints {
  const points = { ...held };
  for (const [wireName, name] of Object.entries(SERIES)) {
    const pairs = res[wireName];
    if (!Array.isArray(pairs)) continue;
    // A gap in a series still shows that the hub measures it.
    for (const [time, value] of pairs as TimeSeries)
      points[time] = { ...points[time], [name]: value ?? 0, fetchedAt };
  }
  return points;
}

/** Readings of the same place are merged, and the newer reading of a moment wins. */
function mergeWeather(held: Weather | undefined, weather: Weather): Weather {
  if (!held || held.metadata?.point_name !== weather.metadata?.point_name) return weather;
  const all = [...(held.metrics ?? []), ...(weather.metrics ?? [])];
  const byTime = new Map(all.map((metric) => [metric.measured_at, metric]));
  return {
    metadata: weather.metadata,
    metrics: [...byTime.values()].sort((a, b) => a.measured_at - b.measured_at),
  };
}

const filed = <Value>(
  cache: Record<string, Record<string, Value>>,
  hub: string,
  key: string,
  value: Value,
) => ({
  ...cache,
  [hub]: { ...cache[hub], [key]: value },
});

function withAnswer(
  state: EnergyGraphUIState,
  answer: ActionOf<"EnergyGraphUIDataFetch">,
): EnergyGraphUIState {
  const { deviceId, date, mode, res, charges, scores, weather, fetchedAt } = answer;
  const [cacheKey, chargeKey, scoreKey] = [
    periodicity2CacheKey[mode],
    periodicity2ChargeKey[mode],
    periodicity2ScoreKey[mode],
  ];
  return {
    ...state,
    [cacheKey]: {
      ...state[cacheKey],
      [deviceId]: withSeries(state[cacheKey][deviceId], res ?? {}, fetchedAt),
    },
    ...(charges && { [chargeKey]: filed(state[chargeKey], deviceId, date, charges) }),
    ...(scores && { [scoreKey]: filed(state[scoreKey], deviceId, date, scores) }),
    ...(weather && {
      weather: { ...state.weather, [deviceId]: mergeWeather(state.weather[deviceId], weather) },
    }),
  };
}

function purged(state: EnergyGraphUIState, deviceId: string): EnergyGraphUIState {
  const caches = [
    "instantaneousCache" as const,
    ...Object.values(periodicity2CacheKey),
    ...chargeKeys,
    ...Object.values(periodicity2ScoreKey),
  ];
  return {
    ...state,
    ...Object.fromEntries(caches.map((key) => [key, { ...state[key], [deviceId]: {} }])),
    answeredAt: {},
    chartVisible: initialEnergyGraphUIState.chartVisible,
    weather: { ...state.weather, [deviceId]: undefined },
  };
}

/** Returns the day of a window's key, clamped between the hub's first data and today's window. */
function dayWithin(
  key: Date,
  availableFrom: number | undefined,
  periodicity: Periodicity,
  now: Date,
): string {
  const { startOfMin, startOfMax } = minMaxPointFromAllPoint(availableFrom, periodicity, now);
  return toLocalDay(new Date(clamp(toUnix(key), startOfMin, startOfMax) * 1000));
}

export const energyGraphUIReducer: AppReducer<EnergyGraphUIState> = (
  state = initialEnergyGraphUIState,
  action,
) => {
  switch (action.type) {
    case ActionType.EnergyGraphUISwitchMode: {
      const { deviceId, mode, now } = action;
      const periodicity = getPeriodicityFromMode(mode);
      const held = startOfDay(state.date);
      // The key of the present year is 1 December, which would pass for a day of its own in December.
      const isPresent = isSameWindow(held, now, getPeriodicityFromMode(state.mode), now);
      const key = getCacheDateKey(isPresent ? now : held, periodicity, now);
      const date = dayWithin(key, state.availableFrom[deviceId], periodicity, now);
      return { ...state, mode, date, dateDirection: "" };
    }
    case ActionType.EnergyGraphUIChangeDate: {
      const { deviceId, dateDirection, now } = action;
      const periodicity = getPeriodicityFromMode(state.mode);
      const key = stepWindow(state.date, periodicity, dateDirection === "NEXT" ? 1 : -1, now);
      return {
        ...state,
        date: dayWithin(key, state.availableFrom[deviceId], periodicity, now),
        dateDirection,
      };
    }
    case ActionType.EnergyGraphUIUpdateDate: {
      const day = startOfDay(action.selectedDate);
      const key = getCacheDateKey(day, getPeriodicityFromMode(state.mode), action.now);
      return { ...state, date: toLocalDay(key), chosenOn: toLocalDay(action.now), dateDirection: "" };
    }
    case ActionType.EnergyGraphUIChangeVisible:
      return { ...state, visible: action.visible, dateDirection: "" };
    case ActionType.EnergyGraphUIChangeEnable:
      return { ...state, enables: action.enables, dateDirection: "" };
    case ActionType.EnergyGraphUIDataFetch:
      return withAnswer(state, action);
    case ActionType.EnergyGraphUIInstantaneousFetch: {
      const { deviceId, from, res, fetchedAt } = action;
      const instantaneousCache = filed(state.instantaneousCache, deviceId, String(from), { fetchedAt, res });
      return { ...state, instantaneousCache };
    }
    case ActionType.ToggleVisibleChart: {
      const { chartVisible } = state;
      return { ...state, chartVisible: { ...chartVisible, [action.visible]: !chartVisible[action.visible] } };
    }
    case ActionType.ToggleEnergyComparisonVisible:
      return { ...state, energyComparisonVisible: !state.energyComparisonVisible };
    case ActionType.EnergyGraphUILoading: {
      const { fetch, status, fetchedAt } = action;
      const fetches = { ...state.fetches, [fetch]: status };
      if (status !== "loaded") return { ...state, fetches };
      return { ...state, fetches, answeredAt: { ...state.answeredAt, [fetch]: fetchedAt } };
    }
    case ActionType.EnergyGraphUIMinMaxY:
      return { ...state, minY: action.minY, maxY: action.maxY };
    case ActionType.EnergyGraphUIPurgeCache:
      return purged(state, action.deviceId);
    case ActionType.EnergyGraphUIAvailableFrom:
      return { ...state, availableFrom: { ...state.availableFrom, [action.deviceId]: action.availableFrom } };
    case ActionType.SwitchHome:
      return { ...state, chartVisible: initialEnergyGraphUIState.chartVisible };
    default:
      return state;
  }
};
