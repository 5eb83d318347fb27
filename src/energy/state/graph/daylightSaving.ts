import type { ElectricityTimeSeries, TimeSeries } from "@/api/japanTime";

import { toUnix } from "./windows";

// The client reckons with today's offset from UTC. On a day on the other side of a daylight-saving change, the
// phone's clock shows another hour.

const secondsWestOfUTC = (time: Date): number => time.getTimezoneOffset() * 60;

/** Gives the time that the client takes for this local start of a window. */
export const toClientTime = (start: number, now: Date): number =>
  start + secondsWestOfUTC(now) - secondsWestOfUTC(new Date(start * 1000));

function toLocalTime(time: number, now: Date): number {
  const shown = new Date((time - secondsWestOfUTC(now)) * 1000);
  const [year, month, day] = [shown.getUTCFullYear(), shown.getUTCMonth(), shown.getUTCDate()];
  return toUnix(new Date(year, month, day, shown.getUTCHours()));
}

/** Puts each bucket on the hour, day or month that the phone's clock showed at that time. */
export const toLocalSeries = (series: ElectricityTimeSeries, now: Date): ElectricityTimeSeries =>
  Object.fromEntries(
    Object.entries(series).map(([name, pairs]) => [
      name,
      Array.isArray(pairs)
        ? (pairs as TimeSeries).map(([time, value]) => [toLocalTime(time, now), value])
        : pairs,
    ]),
  );
