import {
  convertMomentToUTCHhMmString,
  localHhMmString,
  localTimeOfDay,
  utcTimeOfDay,
} from "@/model/automationTrigger";

/** Gives first, first + step, and so on up to and including last. */
export const range = (first: number, last: number, step: number): number[] =>
  Array.from(
    { length: Math.max(0, Math.floor((last - first) / step) + 1) },
    (_, index) => first + index * step,
  );

export function withHour(date: Date, hour: number): Date {
  const changed = new Date(date);
  changed.setHours(hour);
  return changed;
}

export function withMinute(date: Date, minute: number): Date {
  const changed = new Date(date);
  changed.setMinutes(minute);
  return changed;
}

const TIME = /^([01]?\d|2[0-3]):[0-5]\d$/;

/**
 * Splits a stored UTC time into the local hour and minute. A part that is unreadable or not in its list
 * becomes the list's first entry.
 */
export function toSelectable(time: string | undefined, hours: string[], minutes: string[]) {
  const [hour = "", minute = ""] = TIME.test(time ?? "")
    ? localHhMmString(utcTimeOfDay(time)).split(":")
    : [];
  return {
    hour: hours.includes(hour) ? hour : (hours[0] ?? ""),
    minute: minutes.includes(minute) ? minute : (minutes[0] ?? ""),
  };
}

/** Converts a local time of day into the stored form, "HH:mm" in UTC. The hour 24 counts as 00. */
export const getFormattedTime = (hour: string, minute: string): string =>
  convertMomentToUTCHhMmString(localTimeOfDay(Number(hour) % 24, Number(minute)));
