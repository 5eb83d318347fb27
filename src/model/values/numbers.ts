export const twoDigits = (value: number): string => String(value).padStart(2, "0");

/** If the limits cross, the upper one holds. */
export const clamp = (value: number, least: number, most: number): number =>
  Math.min(Math.max(value, least), most);

/** When two numbers are equally close to the value, the first one wins. */
export function nearestIndex(numbers: number[], value: number): number {
  const distances = numbers.map((number) => Math.abs(number - value));
  return distances.indexOf(Math.min(...distances));
}
