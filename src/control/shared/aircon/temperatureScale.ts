import { clamp, TempUnit } from "@/model/values";

/**
 * Places a mode's temperatures on a track of the given length: the last at its top, level 0, the others at
 * equal distances below it.
 */
export const levelAt = (index: number, count: number, length: number): number =>
  (length * (count - 1 - index)) / count;

/** A level exactly halfway between two temperatures belongs to the earlier one. */
export function indexAt(level: number, count: number, length: number): number {
  const index = count - 1 - (level * count) / length;
  // The index is rounded first, because 6.5 may arrive as 6.5000000001.
  return clamp(Math.ceil(Number((index - 0.5).toFixed(6))), 0, count - 1);
}

/** A temperature that the range lacks gets the index of the nearer end. */
export function indexOfTemperature(temperature: string, range: string[]): number {
  const exact = range.indexOf(temperature);
  if (exact >= 0) return exact;
  const wanted = Number(temperature);
  // "25.0" must match "25", but an empty text must not match "0".
  const equal = temperature.trim() ? range.findIndex((text) => text.trim() && Number(text) === wanted) : -1;
  if (equal >= 0) return equal;
  const toFirst = Math.abs(Number(range[0]) - wanted);
  const toLast = Math.abs(Number(range.at(-1)) - wanted);
  return toFirst <= toLast ? 0 : range.length - 1;
}

/** The label has as many decimals as the range, and a sign where the range holds differences. */
export function temperatureLabel(temperature: string, range: string[], unit: string): string {
  if (!temperature) return "";
  const isDecimal = range.some((text) => /\d\.\d/.test(text));
  const isRelative = range.some((text) => Number(text) < 0);
  const number = isDecimal && !temperature.includes(".") ? `${temperature}.0` : temperature;
  const isZero = number === "0" || number === "0.0";
  const sign = !isRelative || number.startsWith("-") ? "" : isZero ? "±" : "+";
  return sign + number + (unit === "c" || unit === "f" ? TempUnit : "K");
}
