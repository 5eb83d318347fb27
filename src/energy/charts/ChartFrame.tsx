import { type ReactNode, useEffect } from "react";
import { G } from "react-native-svg";

import type { IconName } from "@/model/iconNames";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import {
  ChartCanvas,
  ChartIcon,
  ChartText,
  GridLine,
  GrowingLayer,
  PaddingChartTop,
  PanArea,
  type Range,
  valueScale,
  XAxisLine,
  YGridLines,
  YLabelWidth,
} from "@/ui/charts";

import { energyGraphUIMinMaxY } from "../state/graph/actions";
import { selectPeriodStatus } from "../state/graph/selectors";
import { CHART_HEIGHT, ChartHeight, Y_RANGE } from "./constants";
import { useXTranslatePanGesture } from "./useXTranslatePanGesture";

export function plotOf(width: number, maxY: number, onlyPlus: boolean) {
  const minY = onlyPlus ? 0 : -maxY;
  const xRange: Range = [YLabelWidth, width - YLabelWidth];
  return { width, minY, maxY, xRange, yScale: valueScale([minY, maxY], ChartHeight) };
}

/** A mark labels a place on the time axis and may show the weather of that time. */
interface Mark {
  x: number;
  label: string;
  iconName?: IconName;
  hasLine: boolean;
}

function XGridLines({ marks }: { marks: Mark[] }) {
  const [, bottom] = Y_RANGE;
  // The labels keep to one line, also when some of the times have no weather.
  const baseline = bottom + (marks.some(({ iconName }) => iconName) ? 34 : 16);
  return marks.map(({ x, label, iconName, hasLine }, index) => (
    <G key={index}>
      {hasLine && <GridLine x={x} yRange={Y_RANGE} />}
      <ChartIcon iconName={iconName} x={x - 8} y={bottom + 5} />
      <ChartText text={label} x={x} y={baseline} alignText="center" />
    </G>
  ));
}

interface ChartFrameProps {
  deviceId: string;
  plot: ReturnType<typeof plotOf>;
  unit: string;
  marks: Mark[];
  /** The heading is drawn above the plot, beside the unit. */
  heading?: ReactNode;
  /** The children are the areas or bars. They grow out of the zero line and follow a swipe. */
  children: ReactNode;
}

/** The charts of all four periods share this grid, its axes and the swipe. */
export function ChartFrame({ deviceId, plot, unit, marks, heading, children }: ChartFrameProps) {
  const { width, minY, maxY, xRange, yScale } = plot;
  const dispatch = useAppDispatch();
  const isLoaded = useAppSelector((state) => selectPeriodStatus(state, deviceId) === "loaded");
  const shown = useAppSelector(({ energyGraphUI: { mode, date, visible } }) => `${mode} ${date} ${visible}`);
  const { deltaXTranslate, gesture } = useXTranslatePanGesture(deviceId, xRange);
  useEffect(() => {
    dispatch(energyGraphUIMinMaxY(minY, maxY));
  }, [dispatch, minY, maxY]);

  const size = { width, height: CHART_HEIGHT };
  return (
    <PanArea {...gesture} style={size} testID="energy-chart">
      <ChartCanvas {...size}>
        <ChartText text={unit} x={2} y={PaddingChartTop - 12} />
        {heading}
        <YGridLines yScale={yScale} xRange={xRange} maxY={maxY} isLoading={!isLoaded} />
        <XGridLines marks={marks} />
        <XAxisLine yScale={yScale} xRange={xRange} />
      </ChartCanvas>
      {isLoaded && (
        <GrowingLayer
          {...size}
          baseline={yScale(0)}
          growKey={shown}
          offset={deltaXTranslate}
          testID="energy-series"
        >
          {children}
        </GrowingLayer>
      )}
    </PanArea>
  );
}
