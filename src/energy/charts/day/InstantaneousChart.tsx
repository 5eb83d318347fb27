/*
 * Draws one day's power as areas, with the day's temperatures and noon weather as the heading.
 * Cached power goes through composeInstantaneousCharts, whose maxY sets the plot, and viewAreas
 * then shapes the areas for the chosen view. ChartFrame receives the plot, the marks and the
 * heading and draws the areas as its children.
 */
import { clock } from "@/platform/clock";
import { useAppSelector } from "@/store/hooks";
import { ChartIcon, ChartText, linearScale, PaddingChartTop, YLabelWidth } from "@/ui/charts";

import { getWeatherIconName } from "../../shared/getWeatherIconName";
import { selectHighAndLowTemperature, selectViewFlags } from "../../state/graph/selectors";
import { startOfDay, toUnix } from "../../state/graph/windows";
import { ChartFrame, plotOf } from "../ChartFrame";
import { AreaPaths } from "./AreaPaths";
import { viewAreas } from "./areas";
import { composeInstantaneousCharts } from "./series";

const HOURS = [0, 3, 6, 9, 12, 15, 18, 21];
const HEADING_BASELINE = PaddingChartTop - 12;

/** The chart shows the power of one day, from midnight to midnight. */
export function InstantaneousChart({ deviceId, width }: { deviceId: string; width: number }) {
  // Midnight in Unix seconds is both the key of the power cache and the base for the hours below.
  const dayStart = useAppSelector((state) => toUnix(startOfDay(state.energyGraphUI.date)));
  // Until the day is cached this is undefined, which composes to empty series and the minimum
  // scale.
  const power = useAppSelector((state) => state.energyGraphUI.instantaneousCache[deviceId]?.[dayStart]?.res);
  const metrics = useAppSelector((state) => state.energyGraphUI.weather[deviceId]?.metrics);
  const chartVisible = useAppSelector((state) => state.energyGraphUI.chartVisible);
  const view = useAppSelector(selectViewFlags);
  const temperatures = useAppSelector((state) => selectHighAndLowTemperature(state, deviceId));

  const charts = composeInstantaneousCharts(power);
  const plot = plotOf(width, charts.maxY, view.onlyPlus);
  // The clock's milliseconds become seconds to match the sample times. The summary ignores the
  // colour switches, as layersOf does for bars.
  const areas = viewAreas(charts, view, plot, clock.now() / 1000).filter(
    ({ kind }) => view.summaryVisible || chartVisible[kind],
  );

  // The match is exact: the icon for 3 o'clock needs a metric measured 10800 seconds after
  // midnight.
  const weatherAt = (hour: number) =>
    getWeatherIconName(
      metrics?.find(({ measured_at }) => measured_at === dayStart + hour * 3600),
      "DAY",
    );
  // Hour 6 lands a quarter of the way across. Areas are spread from their first to their last
  // sample instead, so they line up with these hours when the samples cover the whole day.
  const xScale = linearScale([0, 24], plot.xRange);
  const marks = HOURS.map((hour) => ({
    x: xScale(hour),
    label: String(new Date((dayStart + hour * 3600) * 1000).getHours()),
    iconName: weatherAt(hour),
    hasLine: hour > 0,
  }));
  const noon = weatherAt(12);

  return (
    <ChartFrame
      deviceId={deviceId}
      plot={plot}
      unit="kW"
      marks={marks}
      heading={
        <>
          <ChartIcon iconName={noon} x={YLabelWidth} y={HEADING_BASELINE - 12} />
          <ChartText text={temperatures} x={YLabelWidth + (noon ? 20 : 16)} y={HEADING_BASELINE} />
        </>
      }
    >
      <AreaPaths areas={areas} />
    </ChartFrame>
  );
}
