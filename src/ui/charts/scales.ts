import { type ScaleLinear, scaleLinear } from "d3-scale";

import { PaddingChartTop } from "./constants";

/** Turns a value or a time into a place on the canvas. */
export type Scale = ScaleLinear<number, number>;
export type Range = readonly [from: number, to: number];

export const linearScale = (domain: Range, range: Range): Scale => scaleLinear(domain, range);

/** An axis that reaches below zero gets twice as many ticks. */
const getYTickValue = (low: number): number => (low < 0 ? 6 : 3);

/** Widens the values to whole ticks and gives each its height on the canvas, the largest at `top`. */
export const valueScale = ([low, high]: Range, chartHeight: number, top = PaddingChartTop): Scale =>
  scaleLinear([low, high], [top + chartHeight, top]).nice(getYTickValue(low));

export const ticksOf = (scale: Scale): number[] => scale.ticks(getYTickValue(scale.domain()[0] ?? 0));
