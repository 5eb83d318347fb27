import type { JepxPeriod } from "@/model/energy";
import { clamp } from "@/model/values";
import { DAY, HOUR, startOfDayInJapan, toSeconds } from "@/tariffs/shared/charts/japanClock";
import { PaddingChartTop, YLabelWidth } from "@/ui/charts/constants";
import { linePath } from "@/ui/charts/paths";
import { linearScale, type Range, valueScale } from "@/ui/charts/scales";

const PLOT_HEIGHT = 156;
const CARD_PADDING = 16;
const HALF_HOUR = HOUR / 2;

export function extentOf(prices: number[]): Range {
  const known = prices.filter(Number.isFinite);
  return [Math.min(...known), Math.max(...known)];
}

/** Places a day's prices on the canvas of a card that is `cardWidth` wide. */
export function toPricePlot({ day, prices }: { day: string; prices: number[] }, cardWidth: number) {
  const width = cardWidth - 2 * CARD_PADDING;
  const startAt = startOfDayInJapan(toSeconds(day));
  const [lowest, highest] = extentOf(prices);
  const xRange: Range = [YLabelWidth, width];
  const yRange: Range = [PaddingChartTop, PaddingChartTop + PLOT_HEIGHT];
  return {
    width,
    startAt,
    highest,
    xRange,
    yRange,
    xScale: linearScale([startAt, startAt + DAY], xRange),
    // A flat day would give an axis without height.
    yScale: valueScale(lowest === highest ? [lowest - 1, highest + 1] : [lowest, highest], PLOT_HEIGHT),
    points: prices.flatMap((price, index) =>
      Number.isFinite(price) ? [{ time: startAt + index * HALF_HOUR, price }] : [],
    ),
  };
}

export type PricePlot = ReturnType<typeof toPricePlot>;

const pathOf = ({ xScale, yScale }: PricePlot, points: PricePlot["points"]) =>
  linePath(points.map(({ time, price }) => [xScale(time), yScale(price)]));

export const createLineChart = (plot: PricePlot): string => pathOf(plot, plot.points);

/** Draws the price line inside each period, from the half hour in which the period begins. */
export const createLineChartsByRanges = (plot: PricePlot, ranges: JepxPeriod[]): string[] =>
  ranges
    .map(({ from, to }) =>
      plot.points.filter(({ time }) => time > toSeconds(from) - HALF_HOUR && time <= toSeconds(to)),
    )
    .filter((points) => points.length > 0)
    .map((points) => pathOf(plot, points));

/** A threshold beyond the axis is drawn at its end. */
export const thresholdY = ({ yScale, yRange: [top, bottom] }: PricePlot, threshold: number): number =>
  clamp(yScale(threshold), top, bottom);
