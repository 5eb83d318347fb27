/** Splits a price for its two wheels. Whole yen outside 0 to 99 start the left wheel at 0. */
export function toWheels(price: number): { whole: number; hundredths: number } {
  const [whole = 0, hundredths = 0] = price.toFixed(2).split(".").map(Number);
  return { whole: whole >= 0 && whole <= 99 ? whole : 0, hundredths };
}

/** One division gives the number nearest to the price; `7 + 56 / 100` would give 7.5600000000000005. */
export const buildDecimalValue = (whole: number, hundredths: number): number =>
  (100 * whole + hundredths) / 100;
