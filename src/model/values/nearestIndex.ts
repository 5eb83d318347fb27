/** The place of the number that is closest to the value; of two equally close ones, the first. */
export function nearestIndex(numbers: number[], value: number): number {
  const distances = numbers.map((number) => Math.abs(number - value));
  return distances.indexOf(Math.min(...distances));
}
