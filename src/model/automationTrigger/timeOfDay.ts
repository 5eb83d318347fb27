import { twoDigits } from "../values";

/** Today's instant at a UTC time of day, "HH:mm". */
export function utcTimeOfDay(text: string | undefined, now = new Date()): Date {
  const [hours, minutes] = (text ?? "").split(":").map((part) => Number(part) || 0);
  return new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate(), hours, minutes ?? 0));
}

/** Today's instant at a local time of day. */
export const localTimeOfDay = (hours: number, minutes: number, now = new Date()): Date =>
  new Date(now.getFullYear(), now.getMonth(), now.getDate(), hours, minutes);

/** The local time of day, "HH:mm". */
export const localHhMmString = (time: Date): string =>
  `${twoDigits(time.getHours())}:${twoDigits(time.getMinutes())}`;

/** The UTC time of day, "HH:mm", as automations store it. */
export function convertMomentToUTCHhMmString(time: Date, { addHours = 0 } = {}): string {
  return `${twoDigits((time.getUTCHours() + addHours) % 24)}:${twoDigits(time.getUTCMinutes())}`;
}

/** The fire time of a new time trigger: eight in the morning, as UTC. */
export const defaultDatetime = (now = new Date()): string =>
  convertMomentToUTCHhMmString(localTimeOfDay(8, 0, now));
