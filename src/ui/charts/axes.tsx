import { G, Line } from "react-native-svg";

import { clamp } from "@/model/values";
import { CommonColors } from "@/ui/theme";

import { ChartLabel } from "./ChartText";
import { GridStrokeWidth } from "./constants";
import { tickText } from "./numbers";
import { type Range, type Scale, ticksOf } from "./scales";

const LABEL_GAP = 3;

type Place = { x: number; yRange: Range } | { y: number; xRange: Range };

/** Draws a faint line through the plot, vertical at `x` or horizontal at `y`. */
export function GridLine({ opacity = 0.2, ...place }: Place & { opacity?: number }) {
  const [x1, x2] = "x" in place ? [place.x, place.x] : place.xRange;
  const [y1, y2] = "y" in place ? [place.y, place.y] : place.yRange;
  return (
    <Line
      {...{ x1, x2, y1, y2, opacity }}
      stroke={CommonColors.monochrome.grey400}
      strokeWidth={GridStrokeWidth}
    />
  );
}

interface AxisProps {
  /** The scale comes from `valueScale`. */
  yScale: Scale;
  xRange: Range;
  labelColor?: string;
}

interface YGridLinesProps extends AxisProps {
  /** The largest value decides how many decimals the labels get. */
  maxY: number;
  isLoading?: boolean;
  needZeroLine?: boolean;
  hideDecimalIfPossible?: boolean;
}

export function YGridLines(props: YGridLinesProps) {
  const { yScale, xRange, maxY, labelColor, isLoading, needZeroLine, hideDecimalIfPossible } = props;
  const ticks = ticksOf(yScale);
  const decimal = hideDecimalIfPossible && ticks.every(Number.isInteger) ? 0 : 2;
  // Four digits fit beside the plot; longer labels are set smaller so that the edge doesn't cut them.
  const longest = Math.max(...ticks.map((tick) => tickText(tick, maxY, decimal).length));
  const fontSize = clamp(Math.floor(50 / longest), 7, 11);
  return ticks
    .filter((tick) => tick !== 0 || needZeroLine)
    .map((tick) => (
      <G key={tick}>
        {!isLoading && (
          <ChartLabel
            value={tick}
            x={xRange[0] - LABEL_GAP}
            y={yScale(tick)}
            rangeMax={maxY}
            decimal={decimal}
            fontSize={fontSize}
            color={labelColor}
            alignText="right"
          />
        )}
        <GridLine y={yScale(tick)} xRange={xRange} />
      </G>
    ));
}

/** Draws the line at the value zero. */
export const XAxisLine = ({ yScale, xRange, labelColor, hideLabel }: AxisProps & { hideLabel?: boolean }) => (
  <G>
    {!hideLabel && (
      <ChartLabel
        value={0}
        x={xRange[0] - LABEL_GAP}
        y={yScale(0)}
        rangeMax={0}
        color={labelColor ?? CommonColors.monochrome.grey400}
        alignText="right"
      />
    )}
    <GridLine y={yScale(0)} xRange={xRange} opacity={0.6} />
  </G>
);
