import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import type { ElectricityDashboard, ElectricityTimeSeries } from "@/api/japanTime";
import type { WeatherMetric } from "@/model/energy";
import { Actions, type ActionPayloads, type AppAction } from "@/store/action";
import {
  type EnergyGraphMode,
  type EnergyGraphUIState,
  initialEnergyGraphUIState,
  type RootState,
} from "@/store/rootState";

import { createEnergyStore } from "../testing";
import { energySumByType, getEnergyGraphUIEnables } from "./caches";
import { toClientTime, toLocalSeries } from "./daylightSaving";
import {
  energyGraphUIChangeDate,
  energyGraphUIFetch,
  energyGraphUIReset,
  energyGraphUISwitchMode,
  energyGraphUIUpdateDate,
  fetchEnergyGraphUI,
  openEnergyGraphUI,
  toggleEnergyComparisonVisible,
} from "./fetching";
import { energyGraphUIReducer } from "./reducer";
import { highAndLowTemperature, selectHubEnables, selectPeriodStatus, selectTotals } from "./selectors";
import { activeView } from "./views";
import { createVisiblePoints, type Periodicity } from "./windows";

const unix = (local: string) => new Date(`${local}${local.includes("T") ? "" : "T00:00"}`).getTime() / 1000;
const now = new Date("2024-03-15T10:30");
const reduce = (state: Partial<EnergyGraphUIState>, ...actions: AppAction[]) =>
  actions.reduce(energyGraphUIReducer, { ...initialEnergyGraphUIState, ...state });

it.each<[string, Periodicity, "now" | "past", string, string, number]>([
  ["2024-03-05", "HOURLY", "now", "2024-03-05", "2024-03-05T23:00", 24],
  ["2024-04-01", "HOURLY", "now", "2024-03-15", "2024-03-15T23:00", 24],
  ["2024-03-04", "DAILY", "now", "2024-02-27", "2024-03-04", 7],
  ["2024-03-04", "DAILY", "past", "2024-02-20", "2024-02-26", 7],
  ["2024-02-29", "WEEKLY", "now", "2024-02-01", "2024-02-29", 29],
  ["2024-02-29", "WEEKLY", "past", "2024-01-04", "2024-02-01", 29],
  ["2024-03-31", "WEEKLY", "past", "2024-02-02", "2024-03-03", 31],
  ["2023-05-10", "MONTHLY", "now", "2023-01-01", "2023-12-01", 12],
  ["2023-05-10", "MONTHLY", "past", "2022-01-01", "2022-12-01", 12],
])("the window of %s, %s, %s runs from %s to %s", (date, periodicity, type, first, last, length) => {
  const points = createVisiblePoints(date, periodicity, now, type);
  expect([points[0], points.at(-1), points.length]).toEqual([unix(first), unix(last), length]);
});

describe("the date", () => {
  const availableFrom = { hub: unix("2023-05-10T14:23") };

  it.each<[EnergyGraphMode, string, "NEXT" | "PREV", string]>([
    ["DAY", "2024-03-01", "PREV", "2024-02-29"],
    ["DAY", "2024-03-15", "NEXT", "2024-03-15"],
    ["DAY", "2023-05-10", "PREV", "2023-05-10"],
    ["WEEK", "2024-03-12", "NEXT", "2024-03-15"],
    ["WEEK", "2023-05-14", "PREV", "2023-05-10"],
    ["MONTH", "2024-01-31", "NEXT", "2024-02-29"],
    ["MONTH", "2024-03-31", "PREV", "2024-02-29"],
    ["MONTH", "2023-05-31", "PREV", "2023-05-10"],
    ["MONTH", "2023-05-10", "NEXT", "2023-06-30"],
    ["YEAR", "2024-12-01", "NEXT", "2024-12-01"],
    ["YEAR", "2024-12-01", "PREV", "2023-12-01"],
  ])("steps in %s from %s by %s to %s", (mode, date, dateDirection, expected) => {
    const step = Actions.EnergyGraphUIChangeDate({ deviceId: "hub", dateDirection, now });
    expect(reduce({ mode, date, availableFrom }, step)).toMatchObject({ date: expected, dateDirection });
  });

  it("stays in today's window for a hub that has told no first day", () => {
    const back = Actions.EnergyGraphUIChangeDate({ deviceId: "new", dateDirection: "PREV", now });
    expect(reduce({ date: "2024-03-15", availableFrom }, back).date).toBe("2024-03-15");
  });

  it("moves to the key of the new mode's window, and of a picked day's", () => {
    const to = (mode: EnergyGraphMode) => Actions.EnergyGraphUISwitchMode({ deviceId: "hub", mode, now });
    const start = { date: "2024-03-05", availableFrom };
    expect(reduce(start, to("MONTH")).date).toBe("2024-03-31");
    expect(reduce(start, to("YEAR"), to("DAY")).date).toBe("2024-03-15");
    const december = new Date("2023-12-20T10:30");
    const toInDecember = (mode: EnergyGraphMode) =>
      Actions.EnergyGraphUISwitchMode({ deviceId: "hub", mode, now: december });
    const atYearsEnd = reduce({ date: "2023-12-20", availableFrom }, toInDecember("YEAR"));
    expect([atYearsEnd.date, reduce(atYearsEnd, toInDecember("DAY")).date]).toEqual([
      "2023-12-01",
      "2023-12-20",
    ]);
    const pick = Actions.EnergyGraphUIUpdateDate({ selectedDate: "2024-02-25", now });
    expect(reduce(start, to("MONTH"), pick).date).toBe("2024-02-29");
  });
});

const metric = (measured_at: number, temp: number | null) => ({ measured_at, temp }) as WeatherMetric;

describe("an answer", () => {
  const answer = (more: Partial<ActionPayloads["EnergyGraphUIDataFetch"]>) =>
    Actions.EnergyGraphUIDataFetch({
      deviceId: "hub",
      date: "2024-03-15",
      mode: "HOURLY",
      fetchedAt: 1,
      ...more,
    });

  it("tells by its earliest hour what the hub measures", () => {
    const { hourlyCache } = reduce(
      {},
      answer({ res: { home_consumed: [[1000, 2]], from_grid: [[1000, 1]], to_grid: [[1000, 0]] } }),
      answer({
        res: {
          home_consumed: [[900, null]],
          from_grid: [[900, 3]],
          from_fuel_cell: [[900, 0]],
          odd: [[900, 9]],
        },
      }),
    );
    expect(getEnergyGraphUIEnables("hub", hourlyCache)).toBe(1 | 32);
    expect(getEnergyGraphUIEnables("other", hourlyCache)).toBe(0);
    expect(energySumByType(hourlyCache.hub, [800, 900, 1000])).toEqual({
      homeConsumed: 2,
      fromGrid: 4,
      toGrid: 0,
      fromFuelCell: 0,
    });
  });

  it("adds to the weather of the same place, and replaces that of another", () => {
    const at = (point_name: string, ...metrics: WeatherMetric[]) =>
      answer({ weather: { metadata: { point_name }, metrics } });
    const state = reduce({}, at("A", metric(2, 10), metric(3, 10)), at("A", metric(2, 20), metric(1, 20)));
    expect(state.weather.hub?.metrics).toEqual([metric(1, 20), metric(2, 20), metric(3, 10)]);
    expect(reduce(state, at("B", metric(9, 0))).weather.hub?.metrics).toEqual([metric(9, 0)]);
    expect(reduce(state, Actions.EnergyGraphUIPurgeCache({ deviceId: "hub" })).weather.hub).toBeUndefined();
  });
});

it("sums up a day of the hours, although the screen shows a year", async () => {
  const store = await createEnergyStore();
  const answer = { deviceId: "hub", date: "2024-03-15", fetchedAt: 0 };
  const series = (time: string, value: number) =>
    ({ from_grid: [[unix(time), value]] }) as ElectricityTimeSeries;
  for (const action of [
    Actions.EnergyGraphUIDataFetch({ ...answer, mode: "HOURLY", res: series("2024-03-15T09:00", 2) }),
    Actions.EnergyGraphUIDataFetch({ ...answer, mode: "MONTHLY", res: series("2024-03-01", 300) }),
    Actions.EnergyGraphUISwitchMode({ deviceId: "hub", mode: "YEAR", now }),
  ])
    store.dispatch(action);
  const bought = (mode?: EnergyGraphMode) =>
    selectTotals(store.getState(), "hub", "2024-03-15", mode).fromGrid;
  expect([bought("DAY"), bought()]).toEqual([2, 300]);
});

it.each<[WeatherMetric[], "c" | "f", string]>([
  [
    [metric(unix("2024-03-05"), -0.4), metric(unix("2024-03-06"), 27.5), metric(unix("2024-03-07"), 40)],
    "c",
    "28°/0°",
  ],
  [[metric(unix("2024-03-05"), 20)], "f", "68°/68°"],
  [[metric(unix("2024-03-05"), null)], "c", "--°/--°"],
])("words the day's high and low %#", (metrics, unit, text) => {
  expect(highAndLowTemperature({ metrics }, "2024-03-05", unit)).toBe(text);
});

it.each([
  ["DAY", 1, "Summary", "Home"],
  ["WEEK", 1 | 8, "Summary", "Summary"],
  ["MONTH", 1 | 8, "Summary", "Home"],
  ["DAY", 32 | 16, "Grid", "SolarOrFuelCell"],
  ["DAY", 0, "Summary", "Summary"],
] as const)("in %s a hub with the bits %i turns the view %s into %s", (mode, enables, visible, active) => {
  expect(activeView(mode, enables, visible)).toBe(active);
});

describe("fetching", () => {
  const series = (from: number, length: number, step: number, more = {}) =>
    ({
      time_series: { home_consumed: Array.from({ length }, (_, index) => [from + index * step, 1]) },
      available_from: "2023-05-10T00:00:00Z",
      ...more,
    }) as ElectricityDashboard;
  const spies = () => ({
    hourly: vi
      .spyOn(client, "GetElectricityDashboardHourly")
      .mockImplementation(async (_, from) => series(from, 24, 3600)),
    power: vi.spyOn(client, "GetElectricityTimeSeriesInstantaneous").mockResolvedValue({ grid: [] }),
    daily: vi
      .spyOn(client, "GetElectricityDashboardDaily")
      .mockImplementation(async (_, from, days = 7) =>
        series(from, days, 86_400, { charges: { from_grid: { charge: from } } }),
      ),
  });

  async function open() {
    const store = await createEnergyStore();
    store.dispatch(Actions.EnergyGraphUIUpdateDate({ selectedDate: "2024-03-15", now }));
    return {
      ...spies(),
      dispatch: store.dispatch,
      graph: () => store.getState().energyGraphUI,
      state: () => store.getState(),
    };
  }

  beforeEach(() => void vi.useFakeTimers({ now, toFake: ["Date"] }));
  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  it("opens where it was left, but on a later day on that day", async () => {
    const { dispatch, graph } = await open();
    const shown = () => {
      dispatch(openEnergyGraphUI());
      return graph().date;
    };
    dispatch(Actions.EnergyGraphUIUpdateDate({ selectedDate: "2024-03-10", now }));
    expect(shown()).toBe("2024-03-10");
    vi.setSystemTime(new Date("2024-03-18T00:05"));
    expect([shown(), shown()]).toEqual(["2024-03-18", "2024-03-18"]);
  });

  it("asks again after five minutes, when forced, or when a point is missing", async () => {
    const { dispatch, hourly, power } = await open();
    await dispatch(fetchEnergyGraphUI("hub"));
    expect(power).toHaveBeenCalledWith("hub", unix("2024-03-15"), unix("2024-03-16"));
    vi.advanceTimersByTime(299_000);
    await dispatch(fetchEnergyGraphUI("hub"));
    expect(hourly).toHaveBeenCalledTimes(1);
    vi.advanceTimersByTime(1000);
    await dispatch(fetchEnergyGraphUI("hub"));
    await dispatch(fetchEnergyGraphUI("hub", { force: true }));
    expect(hourly).toHaveBeenCalledTimes(3);

    hourly.mockImplementation(async (_, from) => series(from, 23, 3600));
    await dispatch(energyGraphUIChangeDate("hub", "PREV"));
    await dispatch(fetchEnergyGraphUI("hub"));
    expect(hourly).toHaveBeenCalledTimes(5);
  });

  it("stores nothing of a day when one of its two requests fails", async () => {
    const { dispatch, power, graph } = await open();
    power.mockRejectedValue(new Error("gone"));
    await expect(dispatch(fetchEnergyGraphUI("hub"))).rejects.toThrow("gone");
    expect([graph().hourlyCache, graph().availableFrom]).toEqual([{}, {}]);
    expect(selectPeriodStatus({ energyGraphUI: graph() } as RootState, "hub")).toBe("failed");
  });

  it("keeps the charges of the period on screen while it compares, and asks for a week's own charges", async () => {
    const { dispatch, daily, hourly, graph } = await open();
    await dispatch(energyGraphUISwitchMode("hub", "MONTH"));
    await dispatch(toggleEnergyComparisonVisible("hub"));
    await dispatch(fetchEnergyGraphUI("hub"));
    expect(daily.mock.calls).toEqual([
      ["hub", unix("2024-03-01"), 31],
      ["hub", unix("2024-02-02"), 29],
    ]);
    expect(graph().weeklyFromGridCharge.hub).toEqual({
      "2024-03-31": { from_grid: { charge: unix("2024-03-01") } },
    });

    await dispatch(energyGraphUIFetch("hub", "DAILY", "2024-03-15"));
    expect(daily).toHaveBeenLastCalledWith("hub", unix("2024-03-09"));

    // A day is never compared.
    await dispatch(energyGraphUISwitchMode("hub", "DAY"));
    expect(hourly).toHaveBeenCalledTimes(1);
  });

  it("empties one hub at a reset, and fetches its day and then its period", async () => {
    const { dispatch, daily, graph } = await open();
    await dispatch(energyGraphUIFetch("other", "DAILY", "2024-02-15"));
    await dispatch(energyGraphUIFetch("hub", "DAILY", "2024-02-15"));
    await dispatch(energyGraphUISwitchMode("hub", "WEEK"));
    await dispatch(energyGraphUIReset("hub"));
    const { hourlyCache, dailyCache } = graph();
    const sizes = [hourlyCache.hub, dailyCache.hub, dailyCache.other].map(
      (points) => Object.keys(points ?? {}).length,
    );
    expect(sizes).toEqual([24, 7, 7]);
    expect(daily).toHaveBeenCalledTimes(4);
  });

  it("fetches today's hours at a reset, too, when the graph is on another day", async () => {
    const { dispatch, hourly } = await open();
    await dispatch(energyGraphUIUpdateDate("hub", "2024-03-05"));
    await dispatch(energyGraphUIReset("hub"));
    expect(hourly).toHaveBeenLastCalledWith("hub", unix("2024-03-15"));
  });

  it("takes a week's days for the month only when nothing is missing", async () => {
    const { dispatch, daily, graph } = await open();
    const status = () => selectPeriodStatus({ energyGraphUI: graph() } as RootState, "hub");
    await dispatch(energyGraphUISwitchMode("hub", "WEEK"));
    expect(status()).toBe("loaded");
    daily.mockRejectedValueOnce(new Error("gone"));
    const month = dispatch(energyGraphUISwitchMode("hub", "MONTH"));
    expect(status()).toBe("loading");
    await expect(month).rejects.toThrow("gone");
    expect(status()).toBe("failed");
    await dispatch(fetchEnergyGraphUI("hub"));
    expect(status()).toBe("loaded");
  });

  it("doesn't take a day for whole that was still running when it was fetched", async () => {
    const { dispatch, hourly, state } = await open();
    await dispatch(fetchEnergyGraphUI("hub"));
    expect(selectPeriodStatus(state(), "hub")).toBe("loaded");
    vi.setSystemTime(new Date("2024-03-16T07:00"));
    hourly.mockRejectedValueOnce(new Error("gone"));
    await expect(dispatch(fetchEnergyGraphUI("hub"))).rejects.toThrow("gone");
    expect(selectPeriodStatus(state(), "hub")).toBe("failed");
    await dispatch(fetchEnergyGraphUI("hub"));
    expect(selectPeriodStatus(state(), "hub")).toBe("loaded");
  });

  it("keeps what is known of a period while it is refreshed, although the cloud lacks some of its days", async () => {
    const { dispatch, daily, state } = await open();
    daily.mockImplementation(async (_, from) => series(from, 4, 86_400));
    await dispatch(energyGraphUISwitchMode("hub", "WEEK"));
    daily.mockRejectedValueOnce(new Error("gone"));
    const refresh = dispatch(fetchEnergyGraphUI("hub"));
    expect(selectPeriodStatus(state(), "hub")).toBe("loaded");
    await expect(refresh).rejects.toThrow("gone");
    expect(selectPeriodStatus(state(), "hub")).toBe("loaded");
  });

  it("asks at once for a day that has ended since it was fetched", async () => {
    vi.setSystemTime(new Date("2024-03-15T23:58"));
    const { dispatch, daily, state } = await open();
    daily.mockImplementation(async (_, from, days = 7) => series(from, days, 86_400));
    await dispatch(energyGraphUISwitchMode("hub", "MONTH"));
    vi.setSystemTime(new Date("2024-03-16T00:01"));
    await dispatch(energyGraphUISwitchMode("hub", "WEEK"));
    expect(selectPeriodStatus(state(), "hub")).toBe("loaded");
  });

  it("judges what a hub measures by today, also after a look at an earlier day", async () => {
    const { dispatch, hourly, state } = await open();
    const solar = (from: number) => ({ from_solar_power: [[from, 1]] });
    hourly.mockImplementation(
      async (_, from) =>
        ({
          ...series(from, 24, 3600),
          ...(from === unix("2024-03-15") && { time_series: { home_consumed: [[from, 1]], ...solar(from) } }),
        }) as ElectricityDashboard,
    );
    await dispatch(energyGraphUIUpdateDate("hub", "2024-03-05"));
    expect(selectHubEnables(state(), "hub")).toBe(1);
    await dispatch(energyGraphUIFetch("hub", "HOURLY", "2024-03-15"));
    expect(selectHubEnables(state(), "hub")).toBe(1 | 2);
  });
});

it.each(["2024-03-10", "2024-03-15", "2024-11-03"])("begins %s at midnight in New York", (date) => {
  vi.stubEnv("TZ", "America/New_York");
  const hours = createVisiblePoints(date, "HOURLY", new Date("2024-12-05"));
  expect([hours[0], hours.at(-1), hours.length]).toEqual([unix(date), unix(`${date}T23:00`), 24]);
  vi.unstubAllEnvs();
});

it.each(["America/New_York", "Europe/London", "Asia/Tokyo"])("finds each month of a year in %s", (zone) => {
  vi.stubEnv("TZ", zone);
  for (const today of ["2024-03-05T10:30", "2024-07-05T10:30"].map((time) => new Date(time))) {
    const months = createVisiblePoints("2024-05-10", "MONTHLY", today);
    const told = months.map((month): [number, number] => [toClientTime(month, today), 1]);
    // The client moves all of a reply by the offset that holds today.
    const offset = today.getTimezoneOffset() * 60;
    expect(told.map(([time]) => new Date((time - offset) * 1000).toISOString().slice(5, 13))).toEqual(
      months.map((_, index) => `${String(index + 1).padStart(2, "0")}-01T00`),
    );
    expect(toLocalSeries({ home_consumed: told }, today).home_consumed?.map(([time]) => time)).toEqual(
      months,
    );
  }
  vi.unstubAllEnvs();
});
