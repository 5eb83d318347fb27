/*
 * Builds the energy overview of a home for today, with prices and battery windows for tomorrow
 * too. toTodaysSummary gathers the parts, and a helper returns undefined where the home lacks the
 * equipment or the automation for its part. Price windows are found as positions in a list of
 * half-hour prices and then turned into times on the Japanese clock. Times are in seconds until
 * japaneseTime writes them as text.
 */
import type { JsonObject } from "@/model/json";

import {
  calendar,
  DAY,
  energyOfDay,
  equipmentOf,
  HOUR,
  powerAt,
  pricesOf,
  startOfDay,
} from "../world/energy";
import { currentNames } from "../world/present";
import { appliancesOf, type Home } from "../world/world";
import { instantaneous, monthColumns, now, rounded, toWeather, twoDigits } from "./energyReport";

/** A moment as the cloud writes it, on the Japanese clock. */
const japaneseTime = (time: number) =>
  new Date((time + 9 * HOUR) * 1000).toISOString().replace(/\.\d+Z$/, "+09:00");

/**
 * Prices come in steps of this length, so the price at index 3 applies from 01:30.
 */
const HALF_HOUR = HOUR / 2;

/** The dearest (or cheapest) hours in a row, as the window in which an automation acts. */
function windowOf(day: number, prices: number[], hours: number, dearest: boolean) {
  const length = hours * 2;
  const cost = (start: number) => prices.slice(start, start + length).reduce((sum, price) => sum + price, 0);
  // Each start leaves room for a full window: 48 prices and 3 hours give the starts 0 to 42. The
  // list must not be shorter than one window, because reduce without a first value throws on an
  // empty list.
  const starts = Array.from({ length: prices.length - length + 1 }, (_, start) => start);
  // The comparison of costs runs before ===. On equal cost the dearest window keeps the earlier
  // start, while the cheapest one takes the later.
  const start = starts.reduce((best, other) => (cost(other) > cost(best) === dearest ? other : best));
  return {
    from: japaneseTime(day + start * HALF_HOUR),
    to: japaneseTime(day + (start + length) * HALF_HOUR),
  };
}

/**
 * Hours per automatic logic; toPriceDay falls back to 2 for a name that is not listed.
 */
const LOGIC_HOURS: Record<string, number> = { max1h: 1, max2h: 2, max3h: 3 };

/** A day of market prices with the periods in which this air-conditioner automation acts. */
export function toPriceDay(day: number, automation: JsonObject): JsonObject {
  const prices = pricesOf(day);
  const trigger = (automation.trigger ?? {}) as {
    type?: string;
    automatic?: { logic?: string };
    manual?: { threshold?: number };
  };
  const common = { day: japaneseTime(day), prices, is_active: automation.is_active === true };
  // A missing trigger or type is treated as automatic, which gives exactly one peak.
  if (trigger.type !== "manual") {
    const window = windowOf(day, prices, LOGIC_HOURS[trigger.automatic?.logic ?? ""] ?? 2, true);
    return { ...common, peaks: [window] };
  }
  const threshold = trigger.manual?.threshold ?? 16;
  // Each unbroken run of prices at or above the threshold becomes one peak. With threshold 16 and
  // prices 10, 17, 18, 12 the run begins at index 1 and ends before index 3, so the peak lasts
  // from 00:30 to 01:30.
  const peaks = prices.flatMap((price, index) => {
    // Only the first price of a run opens a peak. Index 0 has no predecessor and compares with 0,
    // so under a positive threshold a dear first price opens one at midnight.
    const begins = price >= threshold && !((prices[index - 1] ?? 0) >= threshold);
    if (!begins) return [];
    const length = prices.slice(index).findIndex((later) => later < threshold);
    // Without a later price below the threshold, the peak lasts until the end of the list.
    const end = length === -1 ? prices.length : index + length;
    return [{ from: japaneseTime(day + index * HALF_HOUR), to: japaneseTime(day + end * HALF_HOUR) }];
  });
  return { ...common, peaks, threshold };
}

/**
 * The battery charges in the three cheapest hours in a row and discharges in the three dearest.
 */
const toBatteryDay = (day: number) => {
  const prices = pricesOf(day);
  return {
    day: japaneseTime(day),
    prices,
    chargings: [windowOf(day, prices, 3, false)],
    dischargings: [windowOf(day, prices, 3, true)],
  };
};

/**
 * An entry keeps its settings under a member named after its own type, hence the second lookup by
 * type.
 */
export const energyAutomation = (home: Home, type: string) =>
  home.energyAutomations.find((entry) => entry.type === type)?.[type] as JsonObject | undefined;

function toSolarPlan(home: Home, day: number): JsonObject | undefined {
  const saved = energyAutomation(home, "ecocute");
  const equipment = equipmentOf(home);
  if (!saved || !equipment.solar) return undefined;
  const hours = Array.from({ length: 24 }, (_, hour) => day + hour * HOUR);
  const ecocute = currentNames(home)(saved);
  const { full_shift } = ecocute.plan as { full_shift: boolean };
  // The power halfway through an hour stands for that hour: the entry for 09:00 holds the value at
  // 09:30.
  return {
    ecocute,
    predicted: hours.map((time) => [time, rounded(powerAt(time + HALF_HOUR, equipment).solar, 2)]),
    weather: toWeather(home, hours),
    description: full_shift
      ? "Enough sun is expected, so the water is heated around noon."
      : "Little sun is expected, so the water is heated at night as usual.",
    error_description: "",
    benefits: {
      ecocute: { today: { day: "today", saved_cost: 46 }, total: { triggered_count: 128, saved_cost: 5320 } },
    },
  };
}

function toRetailerForecast(home: Home, day: number): JsonObject | undefined {
  if (!home.devices.some(({ zeel }) => (zeel as { linked?: boolean } | undefined)?.linked)) return undefined;
  const { year, month } = calendar(day);
  // Steps back to the first of the month: on the 12th, that is 11 days.
  const first = day - (calendar(day).day - 1) * DAY;
  // The month counts from 0, and day 0 of the following month is the last day of this one. For
  // February, month 1, this asks for day 0 of March and gets 28 or 29.
  const count = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  const equipment = equipmentOf(home);
  const daily_forecasts = Array.from({ length: count }, (_, index) => {
    const date = first + index * DAY;
    // A day that draws 10 from the grid costs 284 + 32 = 316.
    const cost = Math.round(energyOfDay(date, equipment).from_grid * 28.4 + 32);
    // Today is still a forecast, because only earlier days count as actual. The month's cost adds
    // up both kinds.
    return { cost, cost_division: date < day ? "actual" : "forecast" };
  });
  const total = (list: typeof daily_forecasts) => list.reduce((sum, { cost }) => sum + cost, 0);
  return {
    monthly_forecast: {
      month: `${year}${twoDigits(month + 1)}`,
      actual_cost: total(daily_forecasts.filter(({ cost_division }) => cost_division === "actual")),
      cost: total(daily_forecasts),
      daily_forecasts,
    },
  };
}

/** Everything that the Energy tab shows of a home's day; what the home lacks is left out. */
export function toTodaysSummary(home: Home): JsonObject {
  const time = now();
  const day = startOfDay(time);
  const { year, month } = calendar(time);
  const equipment = equipmentOf(home);
  const types = new Set(appliancesOf(home).map(({ type }) => type));
  // Without one of these meters, the measured parts of the reply stay empty instead of being left
  // out.
  const measures = types.has("EL_SMART_METER") || types.has("EL_POWER_DIST_METER");
  const priceAutomation = energyAutomation(home, "jepx_sem");
  const savers = appliancesOf(home).flatMap(({ auto_sem }) => (auto_sem ? [auto_sem as JsonObject] : []));
  const savedCost = savers.reduce((sum, saver) => sum + Number(saver.current_month_saved_cost ?? 0), 0);
  // Rounds up to the full hour: 14:20 gives 15:00, while 15:00 sharp stays as it is.
  const nextHour = Math.ceil(time / HOUR) * HOUR;
  const nextHours = Array.from({ length: 16 }, (_, index) => nextHour + index * HOUR);
  return {
    instantaneous: measures ? instantaneous(equipment, day, day + DAY) : {},
    next_weather: home.devices.length
      ? { title: "Weather for the next hours", weather: toWeather(home, nextHours) }
      : undefined,
    jepx: priceAutomation && {
      today: toPriceDay(day, priceAutomation),
      tomorrow: toPriceDay(day + DAY, priceAutomation),
      area: home.area,
    },
    solar: toSolarPlan(home, day),
    battery: equipment.battery ? { today: toBatteryDay(day), tomorrow: toBatteryDay(day + DAY) } : undefined,
    zeel: toRetailerForecast(home, day),
    save_ac_energy: savers.length
      ? { current_month_saved_cost: savedCost, total_saved_cost: savedCost + 6840 }
      : undefined,
    battery_schedule: equipment.battery
      ? {
          active_label: "Charging from the sun until 15:00",
          link: "https://energy-help.tavelo.example/battery",
        }
      : undefined,
    all: measures ? monthColumns(home, `${year}${twoDigits(month + 1)}`) : { columns: [] },
  };
}
