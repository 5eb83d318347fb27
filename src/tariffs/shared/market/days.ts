/*
 * Supplies the sample days and the test for whether a day has prices to plot. Samples are built
 * when called, so their times fall on the current day in Japan, while their price lists are shared
 * constants that callers must not change in place.
 */
import { i18n } from "@/i18n";
import type { JepxBatteryDay, JepxDay, JepxPeriod } from "@/model/energy";
import { clock } from "@/platform/clock";
import { dateInJapan } from "@/tariffs/shared/charts/japanClock";

/** The price is in yen per kWh. */
export const DefaultSemThreshold = 16;
export const DefaultSemLogic = "max2h";

export const yenPerKWh = (): string => `${i18n.t("yen")}/kWh`;

type Priced<Day extends { prices?: number[] }> = Day & { prices: number[] };

/**
 * One finite price is enough: `[null, 8]` passes, while `[]` and a missing list fail. Passing also
 * narrows the type, so callers can use `prices` without a check.
 */
export const hasPrices = <Day extends { prices?: number[] }>(day: Day | undefined): day is Priced<Day> =>
  Array.isArray(day?.prices) && day.prices.some(Number.isFinite);

/**
 * There are 48 prices, one for each half hour from midnight. Those above the fallback's threshold
 * of 16.2 run from index 31 (15:30) to 42 (21:00), which gives its peak of 15:30 to 21:30; change
 * them together.
 */
const EVENING_PEAK = [
  12.34, 11.87, 11.93, 11.88, 11.88, 11.88, 11.88, 11.88, 11.88, 11.88, 11.88, 11.71, 11.88, 11.88, 11.81,
  12.06, 12.06, 12.61, 12.62, 12.61, 12.71, 12.66, 12.78, 12.76, 12.31, 12.53, 14.34, 16.03, 16.01, 16.07,
  16.05, 16.24, 16.25, 16.26, 16.26, 16.48, 16.55, 16.74, 16.74, 16.73, 16.74, 16.48, 16.22, 14.99, 16, 14.56,
  13.5, 13.5,
];

const TWO_PEAKS = [
  8.8, 8.51, 8.48, 8.42, 8.42, 8.51, 8.8, 8.79, 8.8, 8.82, 9.17, 9.92, 11.42, 15.46, 13.01, 11, 10.96, 11.13,
  10.2, 9.8, 8.5, 8.32, 8.23, 7.68, 7.26, 7.14, 7.33, 7.59, 7.59, 8.01, 8.49, 8.6, 8.81, 9.56, 10.75, 12.11,
  12.5, 12.95, 12.11, 12.02, 12.21, 11.64, 11.03, 10.61, 10.1, 9.17, 8.83, 8.57,
];

/**
 * The offset is written out, so the phone's own time zone can't move the sample.
 */
const todayAt = (time: string) => `${dateInJapan(clock.now() / 1000)}T${time}:00+09:00`;
const period = (from: string, to: string): JepxPeriod => ({ from: todayAt(from), to: todayAt(to) });

/** This sample is shown faded for a day whose prices are not known. */
export const getFallbackJepx = (): Priced<JepxDay> & { threshold: number } => ({
  day: todayAt("00:00"),
  prices: EVENING_PEAK,
  peaks: [period("15:30", "21:30")],
  is_active: true,
  threshold: 16.2,
});

export const getFallbackJepxBattery = (): Priced<JepxBatteryDay> => ({
  day: todayAt("00:00"),
  prices: EVENING_PEAK,
  chargings: [period("08:30", "11:30")],
  dischargings: [period("15:30", "21:30")],
});

/** The editor shows this sample day to explain how the battery's automation works. */
export const getSampleJepxStorageBatteryResponse = (): Priced<JepxBatteryDay> => ({
  day: todayAt("00:00"),
  prices: TWO_PEAKS,
  chargings: [period("12:00", "14:00")],
  dischargings: [period("06:00", "08:30"), period("17:30", "19:00")],
});
