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
const CHARGE = colorWithOpacity(green.green50, 0.6);
const DISCHARGE = colorWithOpacity(orange.orange50, 0.6);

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
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  const [sample] = useState(getFallbackJepxBattery);
  const now = useCurrentTime(showCurrentTime);
  const day = hasPrices(jepxBattery) ? jepxBattery : sample;
  const plot = toPricePlot(day, width);
  const chargings = day.chargings ?? [];
  const dischargings = day.dischargings ?? [];
  return (
    <PriceCanvas
      isSample={day === sample}
      legend={[
        { label: i18n.t("Elec. price"), color: PRICE, isLine: true },
        chargings.length > 0 && { label: i18n.t("Charge"), color: CHARGE },
        dischargings.length > 0 && { label: i18n.t("Discharge"), color: DISCHARGE },
      ]}
      plot={plot}
      shading={
        <>
          <Periods color={CHARGE} periods={chargings} plot={plot} />
          <Periods color={DISCHARGE} periods={dischargings} plot={plot} />
        </>
      }
    >
      {showCurrentTime && (
        <TimeMarker color={highEmphasis} currentTime={now} xScale={plot.xScale} yRange={plot.yRange} />
      )}
      <PriceLine color={PRICE} path={createLineChart(plot)} />
      <PriceLine color={green.green300} path={createLineChartsByRanges(plot, chargings).join("")} />
      <PriceLine color={orange.orange300} path={createLineChartsByRanges(plot, dischargings).join("")} />
    </PriceCanvas>
  );
}
