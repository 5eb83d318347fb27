/*
 * Lays out the frame that the price charts share, and the layers they put in it. A chart builds a
 * `PricePlot` first and hands the same one to the canvas and to its layers, since positions come
 * from that plot's scales. Inside the canvas the order of drawing is shading, grid, then children,
 * so later layers cover earlier ones.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { G, Line, Path, Rect } from "react-native-svg";

import { i18n } from "@/i18n";
import type { JepxPeriod } from "@/model/energy";
import { ChartLegend, type LegendItem } from "@/tariffs/shared/charts/ChartLegend";
import { HOUR, toSeconds } from "@/tariffs/shared/charts/japanClock";
import { ChartCanvas, ChartText, GridLine, YGridLines } from "@/ui/charts";
import { Caption3Text } from "@/ui/text";

import { yenPerKWh } from "./days";
import { type PricePlot, thresholdY } from "./pricePlot";

interface PriceCanvasProps {
  plot: PricePlot;
  /**
   * An entry may be `false`, so that a chart can write `condition && item` in the list.
   */
  legend: (LegendItem | false)[];
  /** The prices are a sample that stands in for unknown ones. */
  isSample?: boolean;
  /** The shading lies under the grid; the children lie over it. */
  shading: ReactNode;
  children: ReactNode;
}

/**
 * The fade applies to the canvas alone; the legend and the caption keep their full strength.
 */
export const PriceCanvas = ({ plot, legend, isSample, shading, children }: PriceCanvasProps) => (
  <View style={{ paddingVertical: 8 }}>
    <ChartCanvas height={200} style={isSample && { opacity: 0.2 }} width={plot.width}>
      {shading}
      <YGridLines
        hideDecimalIfPossible
        maxY={plot.highest}
        needZeroLine
        xRange={plot.xRange}
        yScale={plot.yScale}
      />
      <XGridLines plot={plot} />
      {children}
    </ChartCanvas>
    <ChartLegend items={legend} unit={yenPerKWh()} />
    {isSample && (
      <Caption3Text style={styles.caption}>{i18n.t("PRICE IS NOT AVAILABLE TO VIEW")}</Caption3Text>
    )}
  </View>
);

/** The outer labels move inwards, so that the edge doesn't cut them. */
const LABEL_SHIFTS: Record<number, number | undefined> = { 0: 6, 24: -12 };

const XGridLines = ({ plot: { startAt, xScale, yRange } }: { plot: PricePlot }) =>
  [0, 6, 12, 18, 24].map((hour) => {
    // The scale takes seconds, so the hour is counted from the start of Japan's day and not from
    // the phone's midnight.
    const x = xScale(startAt + hour * HOUR);
    // Hours 0 and 24 have a shift and get no vertical line; 6, 12 and 18 have none and do.
    const shift = LABEL_SHIFTS[hour];
    return (
      <G key={hour}>
        <ChartText alignText="center" text={String(hour)} x={x + (shift ?? 0)} y={yRange[1] + 16} />
        {shift === undefined && <GridLine x={x} yRange={yRange} />}
      </G>
    );
  });

interface LayerProps {
  plot: PricePlot;
  color: string;
}

export const Periods = ({
  plot: { xScale, yRange },
  periods,
  color,
}: LayerProps & { periods: JepxPeriod[] }) =>
  periods.map(({ from, to }) => {
    // A period that ends at or before its start has no positive width and is left out. The start
    // also serves as the key, so it must be unique within one list.
    const x = xScale(toSeconds(from));
    const width = xScale(toSeconds(to)) - x;
    return (
      width > 0 && (
        <Rect fill={color} height={yRange[1] - yRange[0]} key={from} width={width} x={x} y={yRange[0]} />
      )
    );
  });

export function ThresholdLine({ plot, threshold, color }: LayerProps & { threshold: number }) {
  // The stroke is 2 thick and centred on `y`, so adding 1 puts its upper edge at the threshold's
  // height.
  const y = thresholdY(plot, threshold) + 1;
  return <Line stroke={color} strokeWidth={2} x1={plot.xRange[0]} x2={plot.xRange[1]} y1={y} y2={y} />;
}

export const PriceLine = ({ path, color }: { path: string; color: string }) => (
  <Path d={path} fill="none" stroke={color} strokeLinejoin="round" strokeWidth={2} />
);

const styles = StyleSheet.create({
  caption: { position: "absolute", top: 100, right: 0, left: 0, textAlign: "center" },
});
