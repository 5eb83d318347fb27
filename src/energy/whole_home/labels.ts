import { type Dayjs, formatDate } from "@/i18n/dates";

import type { EnergyAllMode } from "./summary";

const PERIOD_PATTERNS: Record<EnergyAllMode, [english: string, japanese: string]> = {
  DAY: ["LL", "LL"],
  MONTH: ["MMMM YYYY", "YYYY年M月"],
  YEAR: ["YYYY", "YYYY年"],
};

export const periodLabel = (mode: EnergyAllMode, date: Dayjs): string =>
  formatDate(date, ...PERIOD_PATTERNS[mode]);

/** Japanese counts the hours of each half of the day from 0. */
export function barLabel(mode: EnergyAllMode, time: Dayjs): string {
  if (mode === "DAY") return formatDate(time, "hA", `a${time.hour() % 12}時`);
  return formatDate(time, mode === "MONTH" ? "Do" : "MMMM");
}
