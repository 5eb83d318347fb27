import type { EnergyGraphMode } from "@/store/rootState";
import { formatter, roundNumberWithMaxRange } from "@/ui/charts/numbers";

import type { EnergyTotals } from "../state/graph/caches";

/** Figures that stand together keep one decimal until the smallest of them reaches 10. A day always keeps it. */
export const formatKilowattHours = (value: number, smallest: number, mode: EnergyGraphMode): string =>
  formatter.format(Number(roundNumberWithMaxRange(value, smallest, 1, mode === "DAY" ? 1 : undefined)));

export const chargedTotal = ({ toStorageBattery = 0, toEVCD = 0 }: EnergyTotals) => toStorageBattery + toEVCD;

export const generatedTotal = ({ fromSolarPower = 0, fromFuelCell = 0 }: EnergyTotals) =>
  fromSolarPower + fromFuelCell;

/** Totals of 0 don't count, except for what was charged. */
export const smallestTotal = (totals: EnergyTotals): number =>
  Math.min(chargedTotal(totals), ...Object.values(totals).filter((total) => total !== 0));

/** Splits a bar by whole percents. Each share is rounded up, and the last one gets what is left. */
export function toShares<Item extends { energy: number }>(items: Item[], barWidth: number) {
  const kept = items.filter(({ energy }) => energy > 0);
  const whole = kept.reduce((sum, { energy }) => sum + energy, 0);
  const given = { percent: 0, width: 0 };
  return kept.map((item, index) => {
    const isLast = index === kept.length - 1;
    // Without the rounding, 7 % would come out as 7.000000000000001 and so as 8.
    const percent = isLast
      ? 100 - given.percent
      : Math.ceil(Number(((item.energy / whole) * 100).toFixed(9)));
    const width = isLast ? barWidth - given.width : Math.ceil((barWidth * percent) / 100);
    const offset = given.width;
    given.percent += percent;
    given.width += width;
    return { ...item, label: percent < 1 ? "<1%" : `${percent}%`, offset, width: Math.max(0, width) };
  });
}

const LABEL_GAP = 8;

/** Centres each label over its share, then moves labels apart until none touches another or leaves the bar. */
export function placeLabels(labels: { middle: number; width: number }[], barWidth: number): number[] {
  let free = 0;
  const fromLeft = labels.map(({ middle, width }) => {
    const left = Math.max(middle - width / 2, free);
    free = left + width + LABEL_GAP;
    return { left, width };
  });
  let limit = barWidth;
  const fromRight = fromLeft.reverse().map(({ left, width }) => {
    const placed = Math.min(left, limit - width);
    limit = placed - LABEL_GAP;
    return placed;
  });
  return fromRight.reverse();
}
