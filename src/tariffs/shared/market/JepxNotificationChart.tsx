/*
 * Plots today's market prices together with a threshold and the estimated notifications. The
 * component first settles which day to draw, the real one or a sample, and builds one plot from
 * it. The line, the band and the dots all take their scales from that plot, which keeps them
 * aligned. The status then decides whether the threshold and its band appear, and it shapes the
 * footer.
 */
import { useState } from "react";
import { View } from "react-native";
import { Circle, Rect } from "react-native-svg";

import { i18n } from "@/i18n";
import type { JepxNotificationEstimate } from "@/model/energy";
import { toSeconds } from "@/tariffs/shared/charts/japanClock";
import { Icon, IconName } from "@/ui/icons";
import { Caption2Text } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { getFallbackJepx, hasPrices } from "./days";
import { PriceCanvas, PriceLine, ThresholdLine } from "./PriceCanvas";
import { createLineChart, type PricePlot, thresholdY, toPricePlot } from "./pricePlot";
import { notificationFooter, thresholdStatus } from "./status";

const { green, red, taveloBlue } = CommonColors;

const LOOKS = {
  up: { color: red.red400, band: red.red100 },
  down: { color: green.green400, band: green.green100 },
};

type Direction = keyof typeof LOOKS;

interface JepxNotificationChartProps {
  /** This is the width of the card around the chart. */
  width: number;
  /** A newer estimate is on its way. */
  loading: boolean;
  direction: Direction;
  notificationEstimate: JepxNotificationEstimate;
}

/** The chart shows a day's prices, the band that sets a notification off, and a dot for each notification. */
export function JepxNotificationChart(props: JepxNotificationChartProps) {
  const { width, loading, direction, notificationEstimate } = props;
  const { today, notification_estimate } = notificationEstimate;
  const isLight = useTheme().currentTheme === "light";
  // The function is passed without being called, so React runs it once and keeps the same sample
  // while the chart is mounted. The checks of `day === sample` below tell by identity whether the
  // sample is on display.
  const [sample] = useState(getFallbackJepx);
  const day = hasPrices(today) ? today : sample;
  // Today's threshold is used even if its prices are missing, and a threshold of 0 is kept. The
  // sample's value steps in only when there is none.
  const threshold = today?.threshold ?? sample.threshold;
  const plot = toPricePlot(day, width);
  // Sample prices aren't compared with the threshold, since the result would say nothing about
  // today. With "no_data", isWithin is false, which removes the band, the threshold line, its
  // legend entry and the footer's icon.
  const status = day === sample ? "no_data" : thresholdStatus(threshold, day.prices);
  const isWithin = status === "within";
  // The times become Unix seconds to be compared with the plot's points. A dot needs an exact
  // match, so a time between two points gets none, though it is still passed to the footer.
  const times = (notification_estimate?.notify_at ?? []).map(toSeconds);
  const { color } = LOOKS[direction];
  return (
    <View>
      <PriceCanvas
        isSample={day === sample}
        legend={[
          { label: i18n.t("Elec. price"), color: taveloBlue.taveloBlue300, isLine: true },
          isWithin && { label: i18n.t("Threshold"), color, isLine: true },
        ]}
        plot={plot}
        shading={isWithin && <Band direction={direction} plot={plot} threshold={threshold} />}
      >
        {isWithin && <ThresholdLine color={color} plot={plot} threshold={threshold} />}
        <PriceLine
          color={isLight ? taveloBlue.taveloBlue300 : taveloBlue.taveloBlue100}
          path={createLineChart(plot)}
        />
        {!loading &&
          plot.points
            .filter(({ time }) => times.includes(time))
            .map(({ time, price }) => (
              <Circle cx={plot.xScale(time)} cy={plot.yScale(price)} fill={color} key={time} r={4} />
            ))}
      </PriceCanvas>
      <View style={{ flexDirection: "row", alignItems: "center", gap: 4, marginVertical: 8 }}>
        {isWithin && times.length > 0 && <Icon color={color} name={IconName.ControlOval} size={8} />}
        <Caption2Text style={{ flex: 1 }} tone="secondary">
          {notificationFooter(status, times)}
        </Caption2Text>
      </View>
    </View>
  );
}

function Band({ plot, direction, threshold }: { plot: PricePlot; direction: Direction; threshold: number }) {
  const isLight = useTheme().currentTheme === "light";
  const [left, right] = plot.xRange;
  const level = thresholdY(plot, threshold);
  // A smaller y is higher on the screen, so "up" fills from the plot's top down to the threshold,
  // and "down" from the threshold to the bottom. If the plot ran from 20 to 120 with the threshold
  // at 50, the heights would be 30 and 70.
  const [top, bottom] = direction === "up" ? [plot.yRange[0], level] : [level, plot.yRange[1]];
  return (
    <Rect
      fill={LOOKS[direction].band}
      height={bottom - top}
      opacity={isLight ? 0.5 : 0.2}
      width={right - left}
      x={left}
      y={top}
    />
  );
}
