import type { EnergyGraphMode } from "@/store/rootState";

// A window is the run of hours, days or months that a graph shows. All of this is reckoned in local time.

export type Periodicity = "HOURLY" | "DAILY" | "WEEKLY" | "MONTHLY";

const PERIODICITIES = { DAY: "HOURLY", WEEK: "DAILY", MONTH: "WEEKLY", YEAR: "MONTHLY" } as const;
export const getPeriodicityFromMode = (mode: EnergyGraphMode): Periodicity => PERIODICITIES[mode];

/** The points of a window are this unit apart. */
const fetchMode2startOf = { HOURLY: "hour", DAILY: "day", WEEKLY: "day", MONTHLY: "month" } as const;
type Unit = (typeof fetchMode2startOf)[Periodicity];

export const toUnix = (time: Date): number => Math.floor(time.getTime() / 1000);

/** The date is written "YYYY-MM-DD", and the result is local midnight. */
export function startOfDay(date: string): Date {
  const [year = 1970, month = 1, day = 1] = date.split("-").map(Number);
  return new Date(year, month - 1, day);
}

export const daysInMonth = (time: Date): number =>
  new Date(time.getFullYear(), time.getMonth() + 1, 0).getDate();

function startOf(unit: Unit, time: Date): Date {
  const day = unit === "month" ? 1 : time.getDate();
  return new Date(time.getFullYear(), time.getMonth(), day, unit === "hour" ? time.getHours() : 0);
}

/**
 * A step of months ends on the month's last day where that month is too short. Hours are those of the clock, so that
 * a day begins at its midnight also when the clock is changed; an hour that the clock skips is the next one.
 */
function add(time: Date, count: number, unit: Unit): Date {
  const [year, month, day, hour] = [time.getFullYear(), time.getMonth(), time.getDate(), time.getHours()];
  if (unit === "hour") return new Date(year, month, day, hour + count);
  if (unit === "day") return new Date(year, month, day + count, hour);
  return new Date(year, month + count, Math.min(day, daysInMonth(new Date(year, month + count, 1))));
}

/** The key of a window is its last point. Only a year's window may lie wholly in the future. */
export function getCacheDateKey(day: Date, periodicity: Periodicity, now: Date): Date {
  const past = day > now ? now : day;
  const [year, month] = [past.getFullYear(), past.getMonth()];
  switch (periodicity) {
    case "HOURLY":
      return new Date(year, month, past.getDate(), 23);
    case "DAILY":
      return new Date(year, month, past.getDate());
    case "WEEKLY":
      return new Date(year, month + 1, 0);
    case "MONTHLY":
      return new Date(day.getFullYear(), 11, 1);
  }
}

export const isSameWindow = (one: Date, other: Date, periodicity: Periodicity, now: Date): boolean =>
  getCacheDateKey(one, periodicity, now).getTime() === getCacheDateKey(other, periodicity, now).getTime();

const getNumOfWindow = (key: Date, periodicity: Periodicity): number =>
  ({ HOURLY: 24, DAILY: 7, WEEKLY: daysInMonth(key), MONTHLY: 12 })[periodicity];

/** Back and Next move the window by these steps. */
const STEPS: Record<Periodicity, [number, Unit]> = {
  HOURLY: [1, "day"],
  DAILY: [7, "day"],
  WEEKLY: [1, "month"],
  MONTHLY: [12, "month"],
};

/** A month is compared with four weeks earlier, so that each day faces the same weekday. */
const COMPARISONS: typeof STEPS = { ...STEPS, WEEKLY: [28, "day"] };

/** Returns the key of the next window (1) or of the one before (-1). */
export function stepWindow(date: string, periodicity: Periodicity, direction: 1 | -1, now: Date): Date {
  const [count, unit] = STEPS[periodicity];
  const key = getCacheDateKey(startOfDay(date), periodicity, now);
  return getCacheDateKey(add(key, direction * count, unit), periodicity, now);
}

function pointsUpTo(last: Date, length: number, periodicity: Periodicity): number[] {
  const unit = fetchMode2startOf[periodicity];
  return Array.from({ length }, (_, index) => toUnix(add(last, index + 1 - length, unit)));
}

/**
 * Lists the points of the window that contains a day, as unix seconds, oldest first. The "past" window is the
 * one to compare with.
 */
export function createVisiblePoints(
  date: string,
  periodicity: Periodicity,
  now: Date,
  type: "now" | "past" = "now",
): number[] {
  const key = getCacheDateKey(startOfDay(date), periodicity, now);
  const [count, unit] = COMPARISONS[periodicity];
  const last = type === "past" ? add(key, -count, unit) : key;
  return pointsUpTo(last, getNumOfWindow(key, periodicity), periodicity);
}

/** The hour, day or month of a point ends where the next one begins. */
export const endOfPoint = (time: number, periodicity: Periodicity): number =>
  toUnix(add(new Date(time * 1000), 1, fetchMode2startOf[periodicity]));

/** The user can go back to the hub's first data, and forward to today's window. */
export function minMaxPointFromAllPoint(
  availableFrom: number | undefined,
  periodicity: Periodicity,
  now: Date,
) {
  const key = getCacheDateKey(now, periodicity, now);
  const unit = fetchMode2startOf[periodicity];
  const firstOfToday = add(key, 1 - getNumOfWindow(key, periodicity), unit);
  const firstWithData = startOf(unit, availableFrom === undefined ? now : new Date(availableFrom * 1000));
  return { startOfMin: Math.min(toUnix(firstOfToday), toUnix(firstWithData)), startOfMax: toUnix(key) };
}
