import { type ScaleLinear, scaleLinear } from "d3-scale";

import { PaddingChartTop } from "./constants";

/** A scale turns a value or a time into a coordinate on the canvas. */
export type Scale = ScaleLinear<number, number>;
export type Range = readonly [from: number, to: number];

export const linearScale = (domain: Range, range: Range): Scale => scaleLinear(domain, range);

/** An axis that reaches below zero gets twice as many ticks. */
const getYTickValue = (low: number): number => (low < 0 ? 6 : 3);

/** Widens the range to whole ticks and maps it to y coordinates, with the largest value at `top`. */
export const valueScale = ([low, high]: Range, chartHeight: number, top = PaddingChartTop): Scale =>
  scaleLinear([low, high], [top + chartHeight, top]).nice(getYTickValue(low));

export const ticksOf = (scale: Scale): number[] => scale.ticks(getYTickValue(scale.domain()[0] ?? 0));
