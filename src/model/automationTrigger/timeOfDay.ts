import { twoDigits } from "../values";

/** Returns today's date at the given UTC time of day ("HH:mm"). */
export function utcTimeOfDay(text: string | undefined, now = new Date()): Date {
  const [hours, minutes] = (text ?? "").split(":").map((part) => Number(part) || 0);
  return new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate(), hours, minutes ?? 0));
}

/** Returns today's date at the given local time of day. */
export const localTimeOfDay = (hours: number, minutes: number, now = new Date()): Date =>
  new Date(now.getFullYear(), now.getMonth(), now.getDate(), hours, minutes);

export const localHhMmString = (time: Date): string =>
  `${twoDigits(time.getHours())}:${twoDigits(time.getMinutes())}`;

/** Automations store a time of day as "HH:mm" in UTC. */
export function convertMomentToUTCHhMmString(time: Date, { addHours = 0 } = {}): string {
  return `${twoDigits((time.getUTCHours() + addHours) % 24)}:${twoDigits(time.getUTCMinutes())}`;
}

/** A new time trigger fires at eight in the morning, local time. The result is in UTC. */
export const defaultDatetime = (now = new Date()): string =>
  convertMomentToUTCHhMmString(localTimeOfDay(8, 0, now));
