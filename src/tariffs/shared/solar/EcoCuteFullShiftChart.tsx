/*
 * Draws the expected solar power as a filled curve, the boiling hours as blocks and the weather
 * along the hours of one day in Japan. The day is fixed first, then one pair of scales is built
 * for it and passed to the parts, so curve, blocks and ticks line up. `boilingBlocks` gives hours
 * of the day, which are converted to seconds before they are placed. The blocks come after the
 * curve and before the grid, and so lie between them.
 */
import { curveMonotoneX, line } from "d3-shape";
import { View } from "react-native";
import { G, Path, Rect } from "react-native-svg";

import { getWeatherIconName } from "@/energy/shared/getWeatherIconName";
import { i18n } from "@/i18n";
import type { SolarPrediction, WeatherMetric } from "@/model/energy";
import { AutomationEnergyEcoCute } from "@/model/energyAutomation";
import { ChartLegend } from "@/tariffs/shared/charts/ChartLegend";
import { DAY, HOUR, hourInJapan, startOfDayInJapan } from "@/tariffs/shared/charts/japanClock";
import { TimeMarker, useCurrentTime } from "@/tariffs/shared/charts/TimeMarker";
import {
  ChartCanvas,
  ChartIcon,
  ChartText,
  GridLine,
  linearScale,
  PaddingChartTop,
  type Range,
  type Scale,
  valueScale,
  YGridLines,
  YLabelWidth,
} from "@/ui/charts";
import { CommonColors, useTheme } from "@/ui/theme";

import { boilingBlocks } from "./boilingBlocks";

const PLOT_HEIGHT = 116;
const BOTTOM = PaddingChartTop + PLOT_HEIGHT;
const Y_RANGE: Range = [PaddingChartTop, BOTTOM];
/**
 * This stands in when the plan names no power use, and gives blocks 1.2 kW high.
 */
const USUAL_WATTS = 1200;

const { aqua, orange } = CommonColors;

interface EcoCuteFullShiftChartProps {
  /** This is the width of the card around the chart. */
  width: number;
  solar: SolarPrediction;
  showCurrentTime?: boolean;
  /** The axis reaches at least this many kW. */
  maxY?: number;
}

/** The chart shows a day's expected solar power, and the hours in which the heat pump boils. */
export function EcoCuteFullShiftChart({
  width,
  solar,
  showCurrentTime,
  maxY = 0,
}: EcoCuteFullShiftChartProps) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  const now = useCurrentTime(showCurrentTime);
  const predicted = solar.predicted ?? [];
  const metrics = solar.weather?.metrics ?? [];
  // Without a heater there are no blocks, though the usual power still counts towards the height
  // of the axis.
  const automation = solar.ecocute && new AutomationEnergyEcoCute(solar.ecocute);
  // The `||` also replaces a planned use of 0, which would give blocks without height.
  const kilowatts = (automation?.plan.energyUse || USUAL_WATTS) / 1000;
  // The axis must hold the tallest of the blocks, the curve and the caller's minimum. With
  // predictions up to 0.8, no planned use and no `maxY`, it has to reach 1.2.
  const highest = Math.max(0.1, maxY, kilowatts, ...predicted.map(([, value]) => value));
  // The first prediction decides the day, then the first weather reading, then the current time.
  // The time marker is held back until this day has begun, so a forecast for tomorrow shows none.
  const startAt = startOfDayInJapan(predicted[0]?.[0] ?? metrics[0]?.measured_at ?? now);
  const xRange: Range = [YLabelWidth, width - 32];
  const xScale = linearScale([startAt, startAt + DAY], xRange);
  const yScale = valueScale([0, highest], PLOT_HEIGHT);
  const xOfHour = (hour: number) => xScale(startAt + hour * HOUR);
  return (
    <View style={{ paddingVertical: 8 }}>
      <ChartCanvas height={178} width={xRange[1]}>
        <EstimatedSolarChart predicted={predicted} xScale={xScale} yScale={yScale} />
        {(automation ? boilingBlocks(automation) : []).map(([from, to], index) => (
          <BoilingBlock key={index} left={xOfHour(from)} right={xOfHour(to)} top={yScale(kilowatts)} />
        ))}
        <YGridLines maxY={highest} needZeroLine xRange={xRange} yScale={yScale} />
        {[0, 3, 6, 9, 12, 15, 18, 21].map((hour) => (
          <HourTick
            hour={hour}
            key={hour}
            metric={metrics.find(({ measured_at }) => measured_at === startAt + hour * HOUR)}
            x={xOfHour(hour)}
          />
        ))}
        {showCurrentTime && now >= startAt && (
          <TimeMarker color={highEmphasis} currentTime={now} xScale={xScale} yRange={Y_RANGE} />
        )}
      </ChartCanvas>
      <ChartLegend
        items={[
          { label: i18n.t("EcoCute cons."), color: aqua.aqua300 },
          { label: i18n.t("Solar Power"), color: orange.orange300 },
        ]}
        top={12}
        unit="kW"
      />
    </View>
  );
}

interface SolarProps {
  /**
   * The pairs must be in order of time, because the monotone curve relies on x running in one
   * direction.
   */
  predicted: [time: number, kilowatts: number][];
  xScale: Scale;
  yScale: Scale;
}

function EstimatedSolarChart({ predicted, xScale, yScale }: SolarProps) {
  const last = predicted[predicted.length - 1];
  if (!last) return null;
  const curve = line(
    ([time]) => xScale(time),
    ([, value]) => yScale(value),
  ).curve(curveMonotoneX);
  const color = orange.orange300;
  // A point of 0 kW one hour after the last prediction brings the curve down to the axis. The fill
  // closes with a straight line back to the first point, so without it a day that ends above zero
  // would be filled along a slant.
  const path = curve([...predicted, [last[0] + HOUR, 0]]) ?? "";
  return <Path d={path} fill={color} fillOpacity={0.5} stroke={color} strokeWidth={2} />;
}

/**
 * Two rectangles are stacked, the second inset by 2 on every side, which leaves the first visible
 * as a border. For a block 3 wide the inner width would be -1, so it is held at 0.
 */
const BoilingBlock = ({ left, right, top }: { left: number; right: number; top: number }) =>
  [aqua.aqua300, aqua.aqua100].map((color, layer) => (
    <Rect
      fill={color}
      height={Math.max(0, BOTTOM - top - 4 * layer)}
      key={color}
      opacity={0.6}
      rx={2}
      width={Math.max(0, right - left - 4 * layer)}
      x={left + 2 * layer}
      y={top + 2 * layer}
    />
  ));

/**
 * The metric is present when a reading's time equals the hour to the second; a reading at 09:05
 * isn't matched to 9.
 */
function HourTick({ hour, x, metric }: { hour: number; x: number; metric?: WeatherMetric }) {
  const iconName = getWeatherIconName(metric, "DAY", hourInJapan);
  // The label at midnight moves right, away from the edge of the plot. An icon pushes the label
  // from 16 to 32 below the plot.
  const middle = hour === 0 ? x + 7 : x;
  return (
    <G>
      <ChartIcon iconName={iconName} x={middle - 8} y={BOTTOM + 3} />
      <ChartText alignText="center" text={String(hour)} x={middle} y={BOTTOM + (iconName ? 32 : 16)} />
      {hour > 0 && <GridLine x={x} yRange={Y_RANGE} />}
    </G>
  );
}
