/*
 * Draws a hub's energy for a week, a month or a year as bars built of coloured layers. The
 * component reads points, time windows and view flags from the store, and highestBar fixes one y
 * scale for the present and the compared period. layersOf picks the layers, createHistogramData
 * turns them into bar ends, and HistogramPath paints those ends inside ChartFrame. Layers must
 * arrive nearest to the zero line first, because the painting order is derived from that.
 */
import { G, Path } from "react-native-svg";

import { useAppSelector } from "@/store/hooks";
import { type EnergyGraphMode, EnergyGraphUIEnables } from "@/store/rootState";
import { barPath, linearScale, type Scale } from "@/ui/charts";
import { useTheme } from "@/ui/theme";

import { getWeatherIconName } from "../../shared/getWeatherIconName";
import { selectHubPoints, selectViewFlags, selectWindow } from "../../state/graph/selectors";
import { startOfDay, toUnix } from "../../state/graph/windows";
import { selectToday } from "../../state/today";
import { ChartFrame, plotOf } from "../ChartFrame";
import { ChartColors, PreviousChartColor } from "../constants";
import { createHistogramData, highestBar, layersOf } from "./histogram";

/**
 * A mode added to EnergyGraphMode doesn't compile until LOOKS has an entry for it.
 */
type BarMode = Exclude<EnergyGraphMode, "DAY">;

/**
 * The shift has to exceed the bar width, or a grey bar would run into its neighbour: a week leaves
 * 12 - 8 = 4 between them, a month 4 - 3 = 1.
 */
const LOOKS: Record<BarMode, { barWidth: number; prevTranslateX: number; markEvery: number }> = {
  WEEK: { barWidth: 8, prevTranslateX: 12, markEvery: 1 },
  MONTH: { barWidth: 3, prevTranslateX: 4, markEvery: 3 },
  YEAR: { barWidth: 4, prevTranslateX: 8, markEvery: 1 },
};

/** The bar sizes suit a chart of this width. A wider chart gets wider bars. */
const PHONE_WIDTH = 300;

interface HistogramPathProps {
  data: ReturnType<typeof createHistogramData>;
  xScale: Scale;
  yScale: Scale;
  barWidth: number;
  shift?: number;
  /**
   * Replaces the colours of the layers, so that the compared period is painted in a single grey.
   */
  color?: string;
}

function HistogramPath({ data, xScale, yScale, barWidth, shift = 0, color }: HistogramPathProps) {
  // The clamp is set on a copy because ChartFrame draws its grid with the same scale. It matters
  // when only the home is enabled: highestBar then ignores fromGrid, and a longer Grid bar stops
  // at the edge of the plot.
  const y = yScale.copy().clamp(true);
  const bar = (end: number, index: number) => barPath(xScale(index) + shift, barWidth, y(0), y(end), 2);
  // Reversing paints the layer nearest to zero last. With ends of 6 for Solar and 7 for FuelCell,
  // the Solar bar covers the lower 6, and 1 of FuelCell stays visible.
  return data
    .map(({ kind, ends }, layer) => (
      <Path key={layer} d={ends.map(bar).join("")} fill={color ?? ChartColors[kind].stroke} />
    ))
    .reverse();
}

interface Props {
  deviceId: string;
  width: number;
  mode: BarMode;
}

/** The bars show the energy of a week, a month or a year, and on request the period before it in grey. */
export function HistogramChart({ deviceId, width, mode }: Props) {
  // While there are no points, totals count as 0 and the scale falls back to DEFAULT_MAX_Y.
  const points = useAppSelector((state) => selectHubPoints(state, deviceId));
  const times = useAppSelector((state) => selectWindow(state, state.energyGraphUI.date));
  const pastTimes = useAppSelector((state) => selectWindow(state, state.energyGraphUI.date, "past"));
  const isCompared = useAppSelector((state) => state.energyGraphUI.energyComparisonVisible);
  const isHomeOnly = useAppSelector((state) => state.energyGraphUI.enables === EnergyGraphUIEnables.Home);
  const metrics = useAppSelector((state) => state.energyGraphUI.weather[deviceId]?.metrics);
  const chartVisible = useAppSelector((state) => state.energyGraphUI.chartVisible);
  const view = useAppSelector(selectViewFlags);
  // Midnight in Unix seconds, comparable with the window's times. If today is the third day of a
  // week, three times are not after it, and the first three past days are compared.
  const today = toUnix(startOfDay(useAppSelector(selectToday)));

  const isDark = useTheme().currentTheme === "dark";

  const isSummary = view.summaryVisible;
  const maxY = highestBar(points, isCompared ? [...times, ...pastTimes] : times, { isSummary, isHomeOnly });
  const plot = plotOf(width, maxY, view.onlyPlus);
  // The domain is one step wider at either end, which keeps the first and last bars off the plot's
  // edges. Seven days span -1 to 7.
  const xScale = linearScale([-1, times.length], plot.xRange);
  const { barWidth, prevTranslateX, markEvery } = LOOKS[mode];
  // A plot 450 wide gives 1.5, so a week's bars become 12 wide and shift by 18. Below 300 the
  // factor stays 1.
  const zoom = Math.max(1, (width - 2 * plot.xRange[0]) / PHONE_WIDTH);
  const bars = { xScale, yScale: plot.yScale, barWidth: barWidth * zoom };
  const layers = layersOf(view, chartVisible);
  // Days that haven't come yet have nothing to be compared with.
  const comparedTimes = pastTimes.slice(0, times.filter((time) => time <= today).length);

  // Positions are computed before the filter, so the marks that remain still stand at their own
  // bars. With markEvery 3 these are the indexes 0, 3, 6 and so on.
  const marks = times
    .map((time, index) => {
      const date = new Date(time * 1000);
      // Only a week looks for weather, and a metric counts only if it was measured exactly at the
      // window's time.
      const metric = mode === "WEEK" ? metrics?.find(({ measured_at }) => measured_at === time) : undefined;
      const label = String(mode === "YEAR" ? date.getMonth() + 1 : date.getDate());
      return { x: xScale(index), label, iconName: getWeatherIconName(metric, mode), hasLine: true };
    })
    .filter((_, index) => index % markEvery === 0);

  return (
    <ChartFrame deviceId={deviceId} plot={plot} unit="kWh" marks={marks}>
      <HistogramPath {...bars} data={createHistogramData(points, times, layers)} />
      {isCompared && !isSummary && (
        // On a dark card the pale grey would outshine the present period.
        <G opacity={isDark ? 0.4 : 1} testID="energy-previous">
          <HistogramPath
            {...bars}
            data={createHistogramData(points, comparedTimes, layers)}
            shift={prevTranslateX * zoom}
            color={PreviousChartColor.stroke}
          />
        </G>
      )}
    </ChartFrame>
  );
}
