/*
 * Draws a month's electricity cost, with two totals on top and a bar for each day below them.
 * DailyAmounts maps days to x and costs to y with two scales, then joins the bars of each kind,
 * forecast or not, into a single path, so each kind needs only one fill. The grid and the labels
 * use the same scales, which keeps them in line with the bars.
 */
import { View } from "react-native";
import { G, Path } from "react-native-svg";

import { i18n } from "@/i18n";
import { formatDate } from "@/i18n/dates";
import type { ZeelForecast } from "@/model/energy";
import { ZeelAmountDetailView } from "@/tariffs/shared/cards/savedAmounts";
import { ChartLegend } from "@/tariffs/shared/charts/ChartLegend";
import {
  barPath,
  ChartCanvas,
  ChartText,
  GridLine,
  GrowingLayer,
  linearScale,
  PaddingChartTop,
  type Range,
  useLayout,
  valueScale,
  XAxisLine,
  YGridLines,
  YLabelWidth,
} from "@/ui/charts";
import { Caption1Text } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

type Forecast = NonNullable<ZeelForecast["monthly_forecast"]>;

const HEIGHT = 166;
const PLOT_HEIGHT = 120;
/**
 * SVG's y grows downward, so zero cost lies at the bottom of the plot. What HEIGHT has left beyond
 * this line holds the day numbers.
 */
const ZERO = PaddingChartTop + PLOT_HEIGHT;

const { aqua, monochrome } = CommonColors;

/** The card shows the partner retailer's bill for the month, day by day. */
export function ZeelAmountView({ forecast }: { forecast: Forecast }) {
  const { roundRect } = useTheme().themeCellStyle;
  // The bars are mounted only once this width is above 0, since a width of 0 would make their x
  // range run backward from YLabelWidth.
  const [{ width }, onLayout] = useLayout();
  // The month is read as four digits for the year and the rest for the month, with no separator.
  // "202405" gives 2024 and 5, and 1 is taken off because Date counts months from 0.
  const month = new Date(Number(forecast.month.slice(0, 4)), Number(forecast.month.slice(4)) - 1);
  return (
    <View style={[roundRect, { padding: 16, gap: 16 }]}>
      <Caption1Text>
        {i18n.t("Amount {{YYYYMM}}", { YYYYMM: formatDate(month, "MMMM, YYYY", "YYYY年M月") })}
      </Caption1Text>
      <ZeelAmountDetailView actualAmount={forecast.actual_cost} estimatedAmount={forecast.cost} />
      <View onLayout={onLayout} style={{ height: HEIGHT }}>
        {width > 0 && <DailyAmounts days={forecast.daily_forecasts ?? []} width={width} />}
        <ChartLegend
          items={[
            { label: i18n.t("ZEEL_USAGE"), color: aqua.aqua300 },
            { label: i18n.t("ZEEL_ESTIMATE"), color: monochrome.grey300 },
          ]}
          unit={i18n.t("yen")}
        />
      </View>
    </View>
  );
}

function DailyAmounts({ days, width }: { days: NonNullable<Forecast["daily_forecasts"]>; width: number }) {
  const xRange: Range = [YLabelWidth, width];
  // The domain is one step wider than the days at either end, so the first and last bars stay off
  // the edges. With 30 days it runs from 0 to 31, and the bars stand at 1 to 30.
  const xOfDay = linearScale([0, days.length + 1], xRange);
  // A month without costs would give an axis without height.
  const highest = Math.max(1, ...days.map(({ cost }) => cost));
  const yScale = valueScale([0, highest], PLOT_HEIGHT);
  // Each day lands in exactly one of the two paths, and a cost_division other than "forecast"
  // counts as actual. A day of the other kind adds an empty string, so the index still matches the
  // day number.
  const bars = (isForecast: boolean) =>
    days
      .map(({ cost, cost_division }, index) =>
        (cost_division === "forecast") === isForecast
          ? barPath(xOfDay(index + 1), 3, ZERO, yScale(cost))
          : "",
      )
      .join("");
  // Every third day gets a grid line and a number, starting with the first: 1, 4, 7 and so on up
  // to 31 in a long month.
  const labelled = days.map((_, index) => index + 1).filter((day) => day % 3 === 1);
  return (
    <>
      <ChartCanvas height={HEIGHT} width={width}>
        <YGridLines maxY={highest} xRange={xRange} yScale={yScale} />
        <XAxisLine xRange={xRange} yScale={yScale} />
        {labelled.map((day) => (
          <G key={day}>
            <GridLine x={xOfDay(day)} yRange={[PaddingChartTop, ZERO]} />
            <ChartText alignText="center" text={String(day)} x={xOfDay(day)} y={ZERO + 16} />
          </G>
        ))}
      </ChartCanvas>
      <GrowingLayer baseline={ZERO} height={HEIGHT} width={width}>
        <Path d={bars(false)} fill={aqua.aqua300} />
        <Path d={bars(true)} fill={monochrome.grey400} />
      </GrowingLayer>
    </>
  );
}
