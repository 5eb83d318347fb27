import { twoDigits } from "@/model/values";

/** "13:30" gives 13.5. */
export function convertHhMmToNumber(text = ""): number {
  const [hours = 0, minutes = 0] = text.split(":").map(Number);
  return (hours % 24) + (minutes % 60) / 60;
}

function toHhMm(minutes: number): string {
  const inDay = ((Math.round(minutes) % 1440) + 1440) % 1440;
  return [Math.floor(inDay / 60), inDay % 60].map(twoDigits).join(":");
}

/**
 * Converts a block of hours that begins at a UTC "HH:mm" to the phone's clock, or to a clock that is
 * `utcOffset` minutes east.
 */
export function getLocalTimeAfterXHours(
  utcTime: string,
  hours: number,
  utcOffset = -new Date().getTimezoneOffset(),
): [start: string, end: string, passesMidnight: boolean] {
  const minutes = convertHhMmToNumber(utcTime) * 60 + utcOffset;
  const [start, end] = [toHhMm(minutes), toHhMm(minutes + hours * 60)];
  return [start, end, start > end];
}
