import type { HomeEnergyColumn } from "@/model/energy";
import { clamp } from "@/model/values";

import type { SummaryEntry } from "./summary";

type Unit = HomeEnergyColumn["unit"];

/** The bars span the width, with gaps as wide as themselves. A single bar stands in the middle. */
export function barPlace(index: number, count: number, width: number) {
  const step = width / Math.max(1, count - 0.5);
  return { x: count === 1 ? width / 4 : index * step, width: step / 2 };
}

/** A negative value gets no bar, since the axis begins at 0. */
export const createEnergyAllRectChart = (
  entries: SummaryEntry[],
  maxValue: number,
  width: number,
  height: number,
) =>
  entries.map(({ value }, index) => ({
    ...barPlace(index, entries.length, width),
    height: value > 0 && maxValue > 0 ? (height * value) / maxValue : 0,
  }));

/** Finds the bar whose left edge is nearest to the finger. The earlier one wins a tie. */
export function nearestBar(x: number, count: number, width: number): number {
  const { x: step } = barPlace(1, count, width);
  return clamp(Math.ceil(x / step - 0.5), 0, count - 1);
}

export const inShownUnits = (value: number, { exponent }: Unit): number => value * 10 ** exponent;

/** The axis reaches at least this high, or a quiet day's trickle would fill the whole chart. */
const LOWEST_TOPS: Record<string, number> = { kWh: 0.1, "㎥": 0.5, L: 200 };

/** The result is in the units that are shown, not in the stored ones. */
export const axisTop = (entries: SummaryEntry[], unit: Unit): number =>
  Math.max(LOWEST_TOPS[unit.symbol] ?? 0, ...entries.map(({ value }) => inShownUnits(value, unit)));
