/*
 * Classifies a day by its prices, switch, peaks and threshold, and turns the result into a
 * translated footer. `semStatus` settles the case first; `semFooter` then picks a fixed sentence
 * or lists the periods. `notificationFooter` gets its status from the caller and shares the
 * threshold cases.
 */
import { i18n, type TextKey, toRangeText } from "@/i18n";
import type { JepxDay } from "@/model/energy";
import { areaName } from "@/store/selectors";
import { timeInJapan, toSeconds } from "@/tariffs/shared/charts/japanClock";

import { hasPrices } from "./days";
import { extentOf } from "./pricePlot";

type ThresholdStatus = "below" | "above" | "within";
type SemStatus = ThresholdStatus | "inactive" | "no_data" | "no_peak" | "no_threshold";

/**
 * Both ends count as within: for prices from 11.71 to 16.74, 11 is below, 11.71 is within and 17
 * is above. The list needs a finite price, because an empty one has a lowest of Infinity and would
 * report "below".
 */
export function thresholdStatus(threshold: number, prices: number[]): ThresholdStatus {
  const [lowest, highest] = extentOf(prices);
  if (threshold < lowest) return "below";
  return highest < threshold ? "above" : "within";
}

/**
 * The order decides which reason wins: a day without prices reads "no_data" even when the
 * automation is off. An empty list of peaks is not "no_peak", and a threshold of 0 counts as none.
 */
export function semStatus(day: JepxDay | undefined): SemStatus {
  if (!hasPrices(day)) return "no_data";
  if (day.is_active !== true) return "inactive";
  if (!day.peaks) return "no_peak";
  return day.threshold ? thresholdStatus(day.threshold, day.prices) : "no_threshold";
}

export const showsThreshold = (status: SemStatus) =>
  status === "below" || status === "above" || status === "within";

const NOT_PUBLISHED = "Prices have not yet been made public yet. It will be updated between 10:00 - 12:00.";

const SEM_FOOTERS = {
  inactive: "Active period is not displayed because the Market linked automation is turned OFF.",
  no_data: NOT_PUBLISHED,
  no_peak: "There is no activation time of the market linked automation in the {{area}} area.",
  below:
    "The trigger price is lower than today's lowest price, therefore the market linked automation will not be executed today.",
  above:
    "The trigger price is higher than today's peak price, therefore the market linked automation will not be executed today.",
} satisfies Partial<Record<SemStatus, TextKey>>;

/** Says in words when the air conditioners' automation acts. */
export function semFooter(day: JepxDay | undefined, areaNumber: number): string {
  const status = semStatus(day);
  const area = areaName(areaNumber);
  // The two statuses excluded here have no fixed sentence. A new status without an entry in
  // `SEM_FOOTERS` fails the type check at this lookup.
  if (status !== "within" && status !== "no_threshold") return i18n.t(SEM_FOOTERS[status], { area });
  // The end is formatted relative to its start, so a period that closes at midnight reads
  // 22:00-24:00. Without peaks the text is empty, which selects the second sentence below.
  const period = (day?.peaks ?? [])
    .map(({ from, to }) =>
      toRangeText(timeInJapan(toSeconds(from)), timeInJapan(toSeconds(to), toSeconds(from))),
    )
    .join(i18n.t("&"));
  return i18n.t(
    period
      ? "Active period of the market linked automation is during {{period}} in the {{area}} area. If the highest market price persists for a long period of time, the active period might be longer than the set time period."
      : "Today, there will be no active period of the market linked automation in the {{area}} area.",
    { period, area },
  );
}

const NOTIFICATION_FOOTERS = {
  below: "The trigger price is lower than today's lowest price, therefore you will not get notified today.",
  above: "The trigger price is higher than today's peak price, therefore you will not get notified today.",
  within: "You will not be notified today.",
  no_data: NOT_PUBLISHED,
} satisfies Record<ThresholdStatus | "no_data", TextKey>;

export function notificationFooter(status: ThresholdStatus | "no_data", times: number[]): string {
  if (status !== "within" || times.length === 0) return i18n.t(NOTIFICATION_FOOTERS[status]);
  // The arrow function keeps `map` from passing the index as the second argument, which
  // `timeInJapan` takes as a start time.
  const period = times.map((time) => timeInJapan(time)).join(i18n.t("and"));
  return i18n.t("We notify you at {{period}}", { period });
}
