/*
 * Draws one day's prices with the charging and discharging periods shaded behind and the matching
 * pieces of the line recoloured. The day, real or sample, is turned into one plot, and the
 * shading, the full line and the pieces share that plot's scales, which keeps them aligned. The
 * full line is drawn first so that the coloured pieces cover it.
 */
import { useState } from "react";

import { i18n } from "@/i18n";
import type { JepxBatteryDay } from "@/model/energy";
import { TimeMarker, useCurrentTime } from "@/tariffs/shared/charts/TimeMarker";
import { colorWithOpacity, CommonColors, useTheme } from "@/ui/theme";

import { getFallbackJepxBattery, hasPrices } from "./days";
import { Periods, PriceCanvas, PriceLine } from "./PriceCanvas";
import { createLineChart, createLineChartsByRanges, toPricePlot } from "./pricePlot";

const { green, orange, taveloBlue } = CommonColors;
const PRICE = taveloBlue.taveloBlue200;

/** Periods are filled so lightly that the line and the grid stay readable on them. */
const PERIODS = {
  light: { charge: colorWithOpacity(green.green50, 0.6), discharge: colorWithOpacity(orange.orange50, 0.6) },
  dark: { charge: colorWithOpacity(green.green300, 0.2), discharge: colorWithOpacity(orange.orange300, 0.2) },
};

interface JepxStorageBatteryChartProps {
  /** This is the width of the card around the chart. */
  width: number;
  jepxBattery?: JepxBatteryDay;
  showCurrentTime?: boolean;
}

/** The chart shows a day's prices with the periods in which the battery charges and discharges. */
export function JepxStorageBatteryChart({
  width,
  jepxBattery,
  showCurrentTime,
}: JepxStorageBatteryChartProps) {
  const { currentTheme, themeColors } = useTheme();
  const { charge, discharge } = PERIODS[currentTheme];
  // Holding the sample in state avoids building a new one on each render, and `day === sample`
  // then tells the canvas to fade.
  const [sample] = useState(getFallbackJepxBattery);
  const now = useCurrentTime(showCurrentTime);
  // A list of prices that is empty or has no finite number counts as unknown, so its periods are
  // dropped along with it.
  const day = hasPrices(jepxBattery) ? jepxBattery : sample;
  const plot = toPricePlot(day, width);
  // A missing list becomes an empty one, which leaves no legend entry, no shading and an empty
  // path. For the sample's charge from 08:30 to 11:30, the coloured piece joins the seven points
  // from 08:30 up to and including 11:30.
  const chargings = day.chargings ?? [];
  const dischargings = day.dischargings ?? [];
  return (
    <PriceCanvas
      isSample={day === sample}
      legend={[
        { label: i18n.t("Elec. price"), color: PRICE, isLine: true },
        chargings.length > 0 && { label: i18n.t("Charge"), color: charge },
        dischargings.length > 0 && { label: i18n.t("Discharge"), color: discharge },
      ]}
      plot={plot}
      shading={
        <>
          <Periods color={charge} periods={chargings} plot={plot} />
          <Periods color={discharge} periods={dischargings} plot={plot} />
        </>
      }
    >
      {showCurrentTime && (
        <TimeMarker
          color={themeColors.elements.primary.highEmphasis}
          currentTime={now}
          xScale={plot.xScale}
          yRange={plot.yRange}
        />
      )}
      <PriceLine color={PRICE} path={createLineChart(plot)} />
      <PriceLine color={green.green300} path={createLineChartsByRanges(plot, chargings).join("")} />
      <PriceLine color={orange.orange300} path={createLineChartsByRanges(plot, dischargings).join("")} />
    </PriceCanvas>
  );
}
