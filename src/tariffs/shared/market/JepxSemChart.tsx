/*
 * Draws one day's prices as a line over shaded active periods, with a sentence below that says
 * when the automation acts. A day with at least one known price is plotted as given; otherwise a
 * sample day takes its place. The plotted day feeds the scales, the shading and the line, while
 * the status and the footer read the `jepx` prop itself, so a sample never passes for real data in
 * words.
 */
import { useState } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import type { JepxDay } from "@/model/energy";
import { TimeMarker, useCurrentTime } from "@/tariffs/shared/charts/TimeMarker";
import { Caption2Text } from "@/ui/text";
import { colorWithOpacity, CommonColors, useTheme } from "@/ui/theme";

import { getFallbackJepx, hasPrices } from "./days";
import { Periods, PriceCanvas, PriceLine, ThresholdLine } from "./PriceCanvas";
import { createLineChart, toPricePlot } from "./pricePlot";
import { semFooter, semStatus, showsThreshold } from "./status";

const PRICE = CommonColors.taveloBlue.taveloBlue300;
const ACTIVE = {
  light: CommonColors.taveloBlue.taveloBlue50,
  dark: colorWithOpacity(CommonColors.taveloBlue.taveloBlue50, 0.15),
};
const THRESHOLD = CommonColors.sand.sand300;

interface JepxSemChartProps {
  /** This is the width of the card around the chart. */
  width: number;
  area: number;
  jepx?: JepxDay;
  showCurrentTime?: boolean;
}

/** The chart shows a day's prices with the periods in which the air conditioners are turned down. */
export function JepxSemChart({ width, area, jepx, showCurrentTime }: JepxSemChartProps) {
  const { currentTheme, themeColors } = useTheme();
  // The initializer runs once, so the sample keeps its date and identity across renders.
  const [sample] = useState(getFallbackJepx);
  const now = useCurrentTime(showCurrentTime);
  const day = hasPrices(jepx) ? jepx : sample;
  const plot = toPricePlot(day, width);
  // The status comes from `jepx`, not from `day`: the sample has a threshold of 16.2, but no line
  // or legend entry may show it. When this is true, `day.threshold` is a nonzero number, and the
  // `?? 0` below merely satisfies the type.
  const hasThreshold = showsThreshold(semStatus(jepx));
  const active = ACTIVE[currentTheme];
  return (
    <View>
      <PriceCanvas
        isSample={day === sample}
        legend={[
          hasThreshold && { label: i18n.t("Threshold"), color: THRESHOLD, isLine: true },
          { label: i18n.t("Elec. price"), color: PRICE, isLine: true },
          day.peaks != null && { label: i18n.t("Active"), color: active },
        ]}
        plot={plot}
        shading={<Periods color={active} periods={day.peaks ?? []} plot={plot} />}
      >
        {showCurrentTime && (
          <TimeMarker
            color={themeColors.elements.primary.highEmphasis}
            currentTime={now}
            xScale={plot.xScale}
            yRange={plot.yRange}
          />
        )}
        {hasThreshold && <ThresholdLine color={THRESHOLD} plot={plot} threshold={day.threshold ?? 0} />}
        <PriceLine color={PRICE} path={createLineChart(plot)} />
      </PriceCanvas>
      <Caption2Text style={{ marginVertical: 8 }} tone="secondary">
        {semFooter(jepx, area)}
      </Caption2Text>
    </View>
  );
}
