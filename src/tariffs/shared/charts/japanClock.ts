import { twoDigits } from "@/model/values";

// The market and the forecasts keep Japan's days and hours, wherever the phone is. Times are Unix seconds.

export const HOUR = 3600;
export const DAY = 24 * HOUR;

const JAPAN_OFFSET = 9 * HOUR;

export const toSeconds = (text: string): number => Date.parse(text) / 1000;

export const startOfDayInJapan = (time: number): number =>
  Math.floor((time + JAPAN_OFFSET) / DAY) * DAY - JAPAN_OFFSET;

/** The hour runs from 0 to below 24, with the minutes as its fraction. */
export const hourInJapan = (time: number): number => (time - startOfDayInJapan(time)) / HOUR;

/** The date is written "YYYY-MM-DD". */
export const dateInJapan = (time: number): string =>
  new Date((time + JAPAN_OFFSET) * 1000).toISOString().slice(0, 10);

/** The time is written "H:mm". Midnight reads 24:00 when it ends something that began on the day before. */
export function timeInJapan(time: number, since = time): string {
  const minutes = Math.floor((time - startOfDayInJapan(time)) / 60);
  const hour = Math.floor(minutes / 60);
  const isLaterDay = startOfDayInJapan(time) !== startOfDayInJapan(since);
  return `${hour === 0 && isLaterDay ? 24 : hour}:${twoDigits(minutes % 60)}`;
}
