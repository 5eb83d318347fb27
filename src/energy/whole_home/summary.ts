import { dayjs, type Dayjs } from "@/i18n/dates";
import type { HomeEnergyColumn } from "@/model/energy";

export type EnergyAllMode = "DAY" | "MONTH" | "YEAR";

/** Each mode has a period that it shows and a unit for its bars, with the patterns of their keys. */
export const PERIODS = {
  DAY: { unit: "day", prefix: "YYYYMMDD", barKey: "YYYYMMDDHH" },
  MONTH: { unit: "month", prefix: "YYYYMM", barKey: "YYYYMMDD" },
  YEAR: { unit: "year", prefix: "YYYY", barKey: "YYYYMM" },
} as const;

export interface SummaryEntry {
  key: string;
  /** The value is in the column's stored units. */
  value: number;
}

/** Lists the bars of a period in order. A month's days are added up from their hours. */
export function summarizeByMode(mode: EnergyAllMode, date: Dayjs, column?: HomeEnergyColumn): SummaryEntry[] {
  const { prefix, barKey } = PERIODS[mode];
  const start = date.format(prefix);
  const sums = new Map<string, number>();
  for (const [time, value] of Object.entries(column?.values ?? {})) {
    if (!time.startsWith(start)) continue;
    const key = time.slice(0, barKey.length);
    sums.set(key, (sums.get(key) ?? 0) + (value ?? 0));
  }
  return [...sums].map(([key, value]) => ({ key, value })).sort((a, b) => Number(a.key) - Number(b.key));
}

/**
 * All columns of a home come in one answer, so checking the first is enough. A day counts as loaded with any
 * hour, a month or a year only with every bar.
 */
export function lacksData(mode: EnergyAllMode, date: Dayjs, [first]: HomeEnergyColumn[]): boolean {
  const needed = { DAY: 1, MONTH: date.daysInMonth(), YEAR: 12 }[mode];
  return summarizeByMode(mode, date, first).length < needed;
}

export interface SelectedBar {
  index?: number;
  date: Dayjs;
  value: number;
}

/** The bar of the present moment is selected at first, or the last bar if the period is over. */
export function defaultBar(mode: EnergyAllMode, date: Dayjs, entries: SummaryEntry[], now: Dayjs) {
  const { unit, barKey } = PERIODS[mode];
  const moment = date.isSame(now, unit) ? now : date.endOf(unit);
  const wanted = moment.format(barKey);
  const index = entries.findIndex(({ key }) => key === wanted);
  const entry = entries[index];
  return entry && { index, date: moment, value: entry.value };
}

export function timeOfKey(key: string): Dayjs {
  const part = (from: number, to: number, absent: number) => Number(key.slice(from, to) || absent);
  return dayjs(new Date(part(0, 4, 0), part(4, 6, 1) - 1, part(6, 8, 1), part(8, 10, 0)));
}
