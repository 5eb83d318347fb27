import { client } from "@/api/client";
import type { ElectricityDashboard } from "@/api/japanTime";
import type { InstantaneousPower } from "@/api/operations/energyData";
import type { EnergyCharges, EnergyScores, Weather } from "@/model/energy";
import { toOptionalHeld } from "@/model/json";
import { toTime } from "@/model/values";
import { Actions } from "@/store/action";
import type { AppThunk, EnergyFetchStatus, EnergyGraphMode, EnergyGraphUIState } from "@/store/rootState";
import { toLocalDay } from "@/store/toLocalDay";

import { energyGraphUIPurgeCache, setLoading } from "./actions";
import { hasCharges, periodicity2CacheKey, periodicity2ChargeKey, toFetchKey } from "./caches";
import { toClientTime, toLocalSeries } from "./daylightSaving";
import {
  createVisiblePoints,
  daysInMonth,
  getPeriodicityFromMode,
  type Periodicity,
  startOfDay,
  toUnix,
} from "./windows";

const CACHE_SECONDS = 300;
const DAY_SECONDS = 86_400;

interface FetchOptions {
  /** With this, the cloud is asked even when the cache is fresh. */
  force?: boolean;
}

interface Window {
  deviceId: string;
  periodicity: Periodicity;
  /** This is always the day on screen, even when the earlier window is fetched for comparison. */
  date: string;
  type: "now" | "past";
}

const chargeNeedReFetch = (graph: EnergyGraphUIState, { deviceId, periodicity, date }: Window) =>
  hasCharges(graph, deviceId) && !graph[periodicity2ChargeKey[periodicity]][deviceId]?.[date];

function isFresh(graph: EnergyGraphUIState, window: Window, points: number[], now: Date): boolean {
  const cached = graph[periodicity2CacheKey[window.periodicity]][window.deviceId];
  // What was fetched before midnight lacks the end of that day.
  const oldest = Math.max(toUnix(now) - CACHE_SECONDS, toUnix(startOfDay(toLocalDay(now))));
  const isYoung = (time: number) => (cached?.[time]?.fetchedAt ?? -Infinity) > oldest;
  return points.every(isYoung) && !chargeNeedReFetch(graph, window);
}

async function request(
  { deviceId, periodicity }: Window,
  first: number,
  now: Date,
): Promise<[ElectricityDashboard, InstantaneousPower?]> {
  const from = toClientTime(first, now);
  switch (periodicity) {
    case "HOURLY":
      return Promise.all([
        client.GetElectricityDashboardHourly(deviceId, from),
        client.GetElectricityTimeSeriesInstantaneous(deviceId, first, first + DAY_SECONDS),
      ]);
    case "DAILY":
      return [await client.GetElectricityDashboardDaily(deviceId, from)];
    case "WEEKLY":
      return [await client.GetElectricityDashboardDaily(deviceId, from, daysInMonth(new Date(first * 1000)))];
    case "MONTHLY":
      return [await client.GetElectricityDashboardMonthly(deviceId, from)];
  }
}

const fetchEnergyGraphIfNecessary =
  (window: Window, { force }: FetchOptions): AppThunk =>
  async (dispatch, getState, services) => {
    const { deviceId, periodicity, date, type } = window;
    const now = services.now();
    const points = createVisiblePoints(date, periodicity, now, type);
    const [from = 0] = points;
    if (!force && isFresh(getState().energyGraphUI, window, points, now)) return;

    const fetchedAt = toUnix(now);
    const fetch = toFetchKey(deviceId, periodicity, date, type);
    let outcome: EnergyFetchStatus = "failed";
    dispatch(setLoading(fetch, "loading", fetchedAt));
    try {
      const [answer, power] = await request(window, from, now);
      dispatch(
        Actions.EnergyGraphUIDataFetch({
          deviceId,
          date,
          mode: periodicity,
          res: toLocalSeries(answer.time_series, now),
          weather: toOptionalHeld<Weather>(answer.weather),
          fetchedAt,
          // The charges and the score of the earlier period must not pass for those of the period on screen.
          ...(type === "now" && {
            charges: toOptionalHeld<EnergyCharges>(answer.charges),
            scores: toOptionalHeld<EnergyScores>(answer.scores),
          }),
        }),
      );
      if (power) dispatch(Actions.EnergyGraphUIInstantaneousFetch({ deviceId, from, res: power, fetchedAt }));
      const availableFrom = toUnix(toTime(answer.available_from) ?? services.now());
      dispatch(Actions.EnergyGraphUIAvailableFrom({ deviceId, availableFrom }));
      outcome = "loaded";
    } finally {
      dispatch(setLoading(fetch, outcome, fetchedAt));
    }
  };

export const energyGraphUIFetch = (
  deviceId: string,
  periodicity: Periodicity,
  date: string,
  options: FetchOptions = {},
) => fetchEnergyGraphIfNecessary({ deviceId, periodicity, date, type: "now" }, options);

const energyGraphUIPreviousFetch = (deviceId: string, periodicity: Periodicity, date: string) =>
  fetchEnergyGraphIfNecessary({ deviceId, periodicity, date, type: "past" }, {});

/** Fetches the window on screen, and the one before it while the two are compared. */
export const fetchEnergyGraphUI =
  (deviceId: string, options: FetchOptions = {}): AppThunk =>
  async (dispatch, getState) => {
    const { date, mode, energyComparisonVisible } = getState().energyGraphUI;
    const periodicity = getPeriodicityFromMode(mode);
    const fetches = [dispatch(energyGraphUIFetch(deviceId, periodicity, date, options))];
    if (mode !== "DAY" && energyComparisonVisible)
      fetches.push(dispatch(energyGraphUIPreviousFetch(deviceId, periodicity, date)));
    await Promise.all(fetches);
  };

export const energyGraphUISwitchMode =
  (deviceId: string, mode: EnergyGraphMode): AppThunk =>
  (dispatch, _getState, services) => {
    dispatch(Actions.EnergyGraphUISwitchMode({ deviceId, mode, now: services.now() }));
    return dispatch(fetchEnergyGraphUI(deviceId));
  };

export const energyGraphUIChangeDate =
  (deviceId: string, dateDirection: "NEXT" | "PREV"): AppThunk =>
  (dispatch, _getState, services) => {
    dispatch(Actions.EnergyGraphUIChangeDate({ deviceId, dateDirection, now: services.now() }));
    return dispatch(fetchEnergyGraphUI(deviceId));
  };

export const energyGraphUIUpdateDate =
  (deviceId: string, selectedDate: string): AppThunk =>
  (dispatch, _getState, services) => {
    dispatch(Actions.EnergyGraphUIUpdateDate({ selectedDate, now: services.now() }));
    return dispatch(fetchEnergyGraphUI(deviceId));
  };

/** The graph opens where it was left, but on a later day it opens on that day. */
export const openEnergyGraphUI = (): AppThunk<void> => (dispatch, getState, services) => {
  const now = services.now();
  const today = toLocalDay(now);
  if (getState().energyGraphUI.chosenOn !== today)
    dispatch(Actions.EnergyGraphUIUpdateDate({ selectedDate: today, now }));
};

export const toggleEnergyComparisonVisible =
  (deviceId: string): AppThunk =>
  async (dispatch, getState) => {
    const { date, mode, energyComparisonVisible } = getState().energyGraphUI;
    dispatch(Actions.ToggleEnergyComparisonVisible());
    if (!energyComparisonVisible)
      await dispatch(energyGraphUIPreviousFetch(deviceId, getPeriodicityFromMode(mode), date));
  };

/** Loads a hub's graph anew, after its rate plan or the place of its home has changed. */
export const energyGraphUIReset =
  (deviceId: string): AppThunk =>
  async (dispatch, getState, services) => {
    const { date, mode } = getState().energyGraphUI;
    const today = toLocalDay(services.now());
    dispatch(energyGraphUIPurgeCache(deviceId));
    // The hours are needed in every mode, because they tell what the hub measures.
    await dispatch(energyGraphUIFetch(deviceId, "HOURLY", date, { force: true }));
    await dispatch(energyGraphUISwitchMode(deviceId, mode));
    // The card on the tab shows today, whichever day the graph is on.
    if (date !== today) await dispatch(energyGraphUIFetch(deviceId, "HOURLY", today));
  };
