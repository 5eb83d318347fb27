const japanese = new Intl.NumberFormat("ja-JP");

/** Energy and yen are written the Japanese way in every language: 1,234.568. */
export const formatter = {
  // A small negative amount that was rounded to zero would otherwise read "-0".
  format: (value: number): string => japanese.format(value + 0),
};

/** Each power of ten that the maximum reaches takes one of the decimals away. */
export function roundNumberWithMaxRange(
  value: number,
  rangeMax: number,
  decimals = 2,
  fixed?: number,
): string {
  let kept = decimals;
  while (kept > 0 && rangeMax >= 10 ** (decimals - kept + 1)) kept -= 1;
  return value.toFixed(fixed ?? kept);
}

const PREFIXES = ["", "k", "M", "G", "T"];

/** Formats a tick. An axis with more than five digits counts in thousands or millions, as in "250k". */
export function tickText(value: number, rangeMax: number, decimals?: number): string {
  if (rangeMax < 100_000) return roundNumberWithMaxRange(value, rangeMax, decimals);
  const power = Math.min(Math.floor(Math.log10(rangeMax) / 3), PREFIXES.length - 1);
  return value === 0 ? "0" : `${Number((value / 1000 ** power).toPrecision(3))}${PREFIXES[power]}`;
}

export const roundNumber = (value: number, decimals: number): string =>
  roundNumberWithMaxRange(value, value, decimals);
