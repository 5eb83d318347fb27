import { isObject, type JsonObject, type JsonValue } from "@/model/json";
import { toTime } from "@/model/values";

const JAPAN_OFFSET = 540;

const SERIES = [
  "home_consumed",
  "from_grid",
  "to_grid",
  "from_solar_power",
  "from_fuel_cell",
  "to_storage_battery",
  "from_storage_battery",
  "to_evcd",
  "from_evcd",
] as const;

/** Unix seconds and a value; null where nothing was measured. */
export type TimeSeries = [time: number, value: number | null][];
export type ElectricityTimeSeries = { [Name in (typeof SERIES)[number]]?: TimeSeries } & Record<
  string,
  JsonValue | undefined
>;

// Today's offset is used for a whole reply, so that a change of the clocks within the shown period moves no
// bucket.
const phoneOffset = (now = new Date()): number => -now.getTimezoneOffset();
const aheadOfJapan = (): number => (phoneOffset() - JAPAN_OFFSET) * 60;

/** Gives the moment at which a clock in Japan shows what the phone's clock shows at the given time. */
export const getJSTUnixTime = (time: number): number => time + aheadOfJapan();

/** Moves the buckets of Japanese hours, days and months to the same hours, days and months of the phone's clock. */
function convertElectricityTimeSeriesDataByTimezone(series: ElectricityTimeSeries): ElectricityTimeSeries {
  const shift = aheadOfJapan();
  if (!shift) return series;
  const moved = SERIES.flatMap((name) => {
    const pairs = series[name];
    return pairs ? [[name, pairs.map(([time, value]) => [time - shift, value])]] : [];
  });
  return { ...series, ...Object.fromEntries(moved) };
}

export type ElectricityDashboard = JsonObject & { time_series: ElectricityTimeSeries };

export function convertElectricityDashboardDataByTimezone(body: ElectricityDashboard): ElectricityDashboard {
  if (!aheadOfJapan()) return body;
  if (!isObject(body.time_series)) throw new TypeError("time_series is not an object");
  return { ...body, time_series: convertElectricityTimeSeriesDataByTimezone(body.time_series) };
}

interface PhoneTime {
  instant: Date;
  /** The offset is in minutes east of UTC. */
  utcOffset: number;
  /** The label has the form "M/D HH:mm". */
  label: string;
}

/** A moment at the phone's present offset, also for a day of the other half of the year; nothing for another text. */
export function convertRFC3339FormatStringToDate(text: string): PhoneTime | undefined {
  const instant = toTime(text);
  if (!instant) return undefined;
  const utcOffset = phoneOffset();
  const shown = new Date(instant.getTime() + utcOffset * 60_000);
  const [hours, minutes] = [shown.getUTCHours(), shown.getUTCMinutes()].map((part) =>
    String(part).padStart(2, "0"),
  );
  return {
    instant,
    utcOffset,
    label: `${shown.getUTCMonth() + 1}/${shown.getUTCDate()} ${hours}:${minutes}`,
  };
}
