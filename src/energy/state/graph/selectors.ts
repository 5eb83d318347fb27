import { createSelector } from "@reduxjs/toolkit";

import type { Weather } from "@/model/energy";
import { Temperature, type TemperatureUnit, TempUnit } from "@/model/values";
import {
  type EnergyFetchStatus,
  type EnergyGraphMode,
  EnergyGraphUIEnables,
  type RootState,
} from "@/store/rootState";

import { selectToday } from "../today";
import { energySumByType, getEnergyGraphUIEnables, periodicity2CacheKey, toFetchKey } from "./caches";
import { getEnergyVisible } from "./views";
import { createVisiblePoints, endOfPoint, getPeriodicityFromMode, startOfDay, toUnix } from "./windows";

/** The periodicity is that of the mode on screen, unless another is given. */
export const selectPeriodicity = (state: RootState, mode = state.energyGraphUI.mode) =>
  getPeriodicityFromMode(mode);

export const selectTempUnit = (state: RootState): TemperatureUnit => state.account.user?.temp_unit ?? "c";

/** Today's hours tell what a hub measures, because equipment may have come since an earlier day. */
export const selectHubEnables = createSelector(
  [
    (_: RootState, deviceId: string) => deviceId,
    (state: RootState, deviceId: string) => state.energyGraphUI.hourlyCache[deviceId],
    selectToday,
  ],
  (deviceId, points = {}, today) => {
    const midnight = toUnix(startOfDay(today));
    const ofToday = Object.entries(points).filter(([time]) => Number(time) >= midnight);
    const known = ofToday.length > 0 ? Object.fromEntries(ofToday) : points;
    return getEnergyGraphUIEnables(deviceId, { [deviceId]: known });
  },
);

/** A hub that measures nothing but consumption counts all of it as bought. */
export const showsChargeAndElectricity = (enables: number): boolean =>
  enables === EnergyGraphUIEnables.Home || (enables & EnergyGraphUIEnables.Grid) !== 0;

export const selectViewFlags = createSelector(
  [(state: RootState) => state.energyGraphUI.visible, (state: RootState) => state.energyGraphUI.enables],
  getEnergyVisible,
);

export const selectHubPoints = (state: RootState, deviceId: string, mode?: EnergyGraphMode) =>
  state.energyGraphUI[periodicity2CacheKey[selectPeriodicity(state, mode)]][deviceId];

/** Selects the points of the window that contains a day, in the mode on screen. */
export const selectWindow = createSelector(
  [
    (state: RootState) => selectPeriodicity(state),
    selectToday,
    (_: RootState, date: string) => date,
    (_: RootState, _date: string, type?: "past") => type,
  ],
  (periodicity, today, date, type) => createVisiblePoints(date, periodicity, startOfDay(today), type),
);

/**
 * What is stored of the period on screen counts as loaded, also while it is being refreshed. But if a finished day
 * is missing, as after a look at a single week, or was still running when it was fetched, the sums would pass for
 * those of the whole period. What the cloud has left out of an answer about the period itself isn't missing.
 */
export function selectPeriodStatus(state: RootState, deviceId: string): EnergyFetchStatus {
  const { date, fetches, answeredAt, availableFrom } = state.energyGraphUI;
  const points = selectHubPoints(state, deviceId) ?? {};
  const periodicity = selectPeriodicity(state);
  const fetch = toFetchKey(deviceId, periodicity, date, "now");
  const window = selectWindow(state, date);
  const midnight = toUnix(startOfDay(selectToday()));
  const isMissing = (time: number) => {
    const end = endOfPoint(time, periodicity);
    const isFinished = end > (availableFrom[deviceId] ?? 0) && end <= midnight;
    return isFinished && Math.max(points[time]?.fetchedAt ?? 0, answeredAt[fetch] ?? 0) < end;
  };
  if (!window.some(isMissing) && window.some((time) => points[time])) return "loaded";
  return fetches[fetch] ?? "loading";
}

/** Sums up the window that contains a day, in the mode on screen or in the given one. */
export const selectTotals = createSelector(
  [
    (state: RootState, deviceId: string, _date: string, mode?: EnergyGraphMode) =>
      selectHubPoints(state, deviceId, mode),
    (state: RootState, _deviceId: string, _date: string, mode?: EnergyGraphMode) =>
      selectPeriodicity(state, mode),
    (_: RootState, _deviceId: string, date: string) => date,
    selectToday,
  ],
  (points, periodicity, date, today) =>
    energySumByType(points, createVisiblePoints(date, periodicity, startOfDay(today))),
);

export function toWholeDegrees(celsius: number, unit: TemperatureUnit): string {
  const degrees = new Temperature(celsius, "c").to(unit).string(0);
  return degrees === "-0" ? "0" : degrees;
}

/** The result reads like "28°/19°". The reading of the next midnight still counts. */
export function highAndLowTemperature(weather: Weather | undefined, date: string, unit: TemperatureUnit) {
  const from = toUnix(startOfDay(date));
  const temperatures = (weather?.metrics ?? []).flatMap(({ measured_at, temp }) =>
    temp != null && measured_at >= from && measured_at <= from + 86_400 ? [temp] : [],
  );
  return [Math.max, Math.min]
    .map((pick) => (temperatures.length > 0 ? toWholeDegrees(pick(...temperatures), unit) : "--") + TempUnit)
    .join("/");
}

export const selectHighAndLowTemperature = createSelector(
  [
    (state: RootState, deviceId: string) => state.energyGraphUI.weather[deviceId],
    (state: RootState) => state.energyGraphUI.date,
    selectTempUnit,
  ],
  highAndLowTemperature,
);
