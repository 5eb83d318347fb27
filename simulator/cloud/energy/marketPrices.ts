/*
 * Turns a day of half-hourly market prices into the periods in which automations and batteries
 * act. Prices are looked up first; without them a day has no periods. A period is found either as
 * a run of slots at or above a threshold, or as the dearest or cheapest window of a fixed length.
 * Slots are counted from the start of the day and become Japan time at the very end.
 */
import type { JsonObject } from "@/model/json";

import { HOUR, pricesOf, startOfDay } from "../../world/energy";
import type { Home } from "../../world/world";
import { now } from "./energyReport";

/** The cloud writes moments in Japan time. */
export const japaneseTime = (time: number) =>
  new Date((time + 9 * HOUR) * 1000).toISOString().replace(/\.\d+Z$/, "+09:00");

const HALF_HOUR = HOUR / 2;

/** The simulated market's prices hold unless the panel has set others or withdrawn them. */
function pricesIn(home: Home, day: number): number[] | undefined {
  // Null means withdrawn, while undefined falls back to the simulated prices. Any day other than
  // today is read as tomorrow, so callers must pass one of these two.
  const set = home.marketPrices?.[day === startOfDay(now()) ? "today" : "tomorrow"];
  return set === null ? undefined : (set ?? pricesOf(day));
}

/**
 * Takes slot numbers, the end not included: 17 and 21 give 08:30 to 10:30.
 */
const toPeriod = (day: number, first: number, end: number) => ({
  from: japaneseTime(day + first * HALF_HOUR),
  to: japaneseTime(day + end * HALF_HOUR),
});

/** An automation acts during the dearest (or cheapest) run of consecutive hours. */
function windowOf(day: number, prices: number[], hours: number, dearest: boolean) {
  const length = hours * 2;
  const cost = (start: number) => prices.slice(start, start + length).reduce((sum, price) => sum + price, 0);
  // Lists the starts from which a whole window still fits: 48 prices and two hours, or four slots,
  // leave 45. There must be at least as many prices as the window has slots, since the reduce
  // below fails on an empty list.
  const starts = Array.from({ length: prices.length - length + 1 }, (_, start) => start);
  // The comparison with `dearest` flips the search. Among equal costs, the dearest search keeps
  // the earliest window and the cheapest search takes the latest.
  const start = starts.reduce((best, other) => (cost(other) > cost(best) === dearest ? other : best));
  return toPeriod(day, start, start + length);
}

const periodsAbove = (day: number, prices: number[], threshold: number) =>
  prices.flatMap((price, index) => {
    // Continues just where a run begins. The -Infinity stands before the first slot, so a run can
    // start at midnight.
    if (price < threshold || (prices[index - 1] ?? -Infinity) >= threshold) return [];
    const length = prices.slice(index).findIndex((later) => later < threshold);
    // A run that never falls below the threshold lasts to the end of the prices. With a threshold
    // of 16, the prices 10, 16, 18, 12 give slots 1 to 3, or 00:30 to 01:30.
    return [toPeriod(day, index, length === -1 ? prices.length : index + length)];
  });

/**
 * Window lengths in hours for the automatic logic; `toPriceDay` uses two hours for a name that is
 * not listed.
 */
const LOGIC_HOURS: Record<string, number> = { max1h: 1, max2h: 2, max3h: 3 };

/** Builds a day of market prices with the periods in which this air-conditioner automation acts. */
export function toPriceDay(home: Home, day: number, automation: JsonObject): JsonObject {
  const prices = pricesIn(home, day);
  const trigger = (automation.trigger ?? {}) as {
    type?: string;
    automatic?: { logic?: string };
    manual?: { threshold?: number };
  };
  const common = { day: japaneseTime(day), prices, is_active: automation.is_active === true };
  // Without prices or a trigger type the day is returned with no `peaks` at all, so callers must
  // allow for that.
  if (!prices || !trigger.type) return common;
  if (trigger.type === "manual") {
    const threshold = trigger.manual?.threshold ?? 16;
    return { ...common, peaks: periodsAbove(day, prices, threshold), threshold };
  }
  return {
    ...common,
    peaks: [windowOf(day, prices, LOGIC_HOURS[trigger.automatic?.logic ?? ""] ?? 2, true)],
  };
}

/**
 * Charges in the cheapest three hours and discharges in the dearest three. The two windows are
 * chosen independently of each other, and both lists are empty when the prices are withdrawn.
 */
export function toBatteryDay(home: Home, day: number): JsonObject {
  const prices = pricesIn(home, day);
  return {
    day: japaneseTime(day),
    prices,
    chargings: prices ? [windowOf(day, prices, 3, false)] : [],
    dischargings: prices ? [windowOf(day, prices, 3, true)] : [],
  };
}
