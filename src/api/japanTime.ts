import { isObject, type JsonObject, type JsonValue } from "@/model/json";
import { toTime, twoDigits } from "@/model/values";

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

/** Each pair holds a time in Unix seconds and a value, which is null where nothing was measured. */
export type TimeSeries = [time: number, value: number | null][];
export type ElectricityTimeSeries = { [Name in (typeof SERIES)[number]]?: TimeSeries } & Record<
  string,
  JsonValue | undefined
>;

// Today's offset is used for a whole reply, so that a daylight-saving change within the period moves no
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

/**
 * Converts an RFC 3339 time using the phone's current UTC offset, even for a date across a daylight-saving
 * change. Any other text gives undefined.
 */
export function convertRFC3339FormatStringToDate(text: string): PhoneTime | undefined {
  const instant = toTime(text);
  if (!instant) return undefined;
  const utcOffset = phoneOffset();
  const shown = new Date(instant.getTime() + utcOffset * 60_000);
  const [hours, minutes] = [shown.getUTCHours(), shown.getUTCMinutes()].map(twoDigits);
  return {
    instant,
    utcOffset,
    label: `${shown.getUTCMonth() + 1}/${shown.getUTCDate()} ${hours}:${minutes}`,
  };
}
