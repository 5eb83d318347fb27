import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { IconName } from "@/model/iconNames";
import { openIn } from "@/navigation/go";
import { clock } from "@/platform/clock";
import { useAppSelector } from "@/store/hooks";
import { TouchableCell } from "@/ui/cells";
import { GrowingLayer, useLayout, valueScale } from "@/ui/charts";
import { CellTitleWithRightIcon } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { AreaPaths } from "../charts/day/AreaPaths";
import { type Area, createLineChart, summaryAreas } from "../charts/day/areas";
import { composeInstantaneousCharts, type DayCharts } from "../charts/day/series";
import { EnergyStatusRow, useChargeAndElectricity } from "../figures/EnergyStatus";
import { selectTodaysSummary } from "../state/home/selectors";
import { selectToday } from "../state/today";

/** A home that measures nothing but its meter shows what it buys and sells in place of the summary. */
function thumbnailOf(charts: DayCharts, width: number, height: number): { areas: Area[]; baseline: number } {
  const { home, solar, batteryOrEVCD, grid, maxY } = charts;
  const isMeterOnly = grid.length > 0 && [home, solar, batteryOrEVCD].every((series) => series.length === 0);
  const plot = {
    xRange: [0, width] as const,
    yScale: valueScale([isMeterOnly ? -maxY : 0, maxY], height - 1, 0),
  };
  const areas: Area[] = isMeterOnly
    ? [{ kind: "Grid", path: createLineChart(grid, plot, clock.now() / 1000) }]
    : summaryAreas(charts, plot);
  return { areas, baseline: plot.yScale(0) };
}

function Thumbnail({ width, height }: { width: number; height: number }) {
  const charts = composeInstantaneousCharts(useAppSelector(selectTodaysSummary).instantaneous);
  const { areas, baseline } = thumbnailOf(charts, width, height);
  return (
    <GrowingLayer width={width} height={height} baseline={baseline} testID="energy-thumbnail">
      <AreaPaths areas={areas} />
    </GrowingLayer>
  );
}

/** The card shows a small chart of the home's day and leads to the hub's graphs. */
export function HubCard({ deviceId, name }: { deviceId: string; name: string }) {
  const { themeCellStyle } = useTheme();
  const today = useAppSelector(selectToday);
  const showsStatus = useChargeAndElectricity(deviceId);
  const [size, onLayout] = useLayout();
  return (
    <TouchableCell
      itemId={GAScreenItemID.EnergyThumbnail_OvraEElite_Cell}
      onPress={() => openIn("RootEnergy", "Energy")}
      style={[themeCellStyle.roundRect, { height: showsStatus ? 248 : 158 }]}
    >
      <CellTitleWithRightIcon title={name} iconName={IconName.Chevron} />
      {showsStatus && <EnergyStatusRow deviceId={deviceId} date={today} />}
      <View onLayout={onLayout} style={{ flex: 1, margin: 16, marginTop: 0 }}>
        {size.width > 0 && size.height > 0 && <Thumbnail {...size} />}
      </View>
    </TouchableCell>
  );
}
