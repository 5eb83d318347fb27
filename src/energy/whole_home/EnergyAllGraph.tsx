import { View } from "react-native";
import { G } from "react-native-svg";

import type { Dayjs } from "@/i18n/dates";
import type { HomeEnergyColumn } from "@/model/energy";
import { ChartCanvas, ChartText, GridLine, type Pan, PanArea, tickText, useLayout } from "@/ui/charts";

import { axisTop, barPlace, inShownUnits, nearestBar } from "./bars";
import { EnergyAllBars } from "./EnergyAllBars";
import type { EnergyAllMode, SummaryEntry } from "./summary";

/** The insets leave room for the labels around the plot. */
const INSET = { top: 28, right: 36, bottom: 22 };
const FONT_SIZE = 10;

/** The time axis spans the whole period, however few bars there are. */
function slotsOf(mode: EnergyAllMode, date: Dayjs) {
  if (mode === "DAY") return { count: 24, first: 0, labelled: [4, 8, 12, 16, 20] };
  if (mode === "YEAR")
    return { count: 12, first: 1, labelled: Array.from({ length: 12 }, (_, index) => index + 1) };
  const count = date.daysInMonth();
  return { count, first: 1, labelled: [1, 8, 15, 22, 29].filter((day) => day <= count) };
}

interface Props {
  mode: EnergyAllMode;
  date: Dayjs;
  entries: SummaryEntry[];
  unit: HomeEnergyColumn["unit"];
  selectedBarIndex?: number;
  onPointAt: (index: number) => void;
}

type Size = { width: number; height: number };

function Axes({
  mode,
  date,
  unit,
  top,
  plot,
}: Pick<Props, "mode" | "date" | "unit"> & { top: number; plot: Size }) {
  const { count, first, labelled } = slotsOf(mode, date);
  const bottom = INSET.top + plot.height;
  const labelX = plot.width + 6;
  return (
    <ChartCanvas
      width={plot.width + INSET.right}
      height={bottom + INSET.bottom}
      style={{ position: "absolute" }}
    >
      <ChartText text={unit.symbol} x={labelX} y={INSET.top - 14} fontSize={FONT_SIZE} />
      {[0, 0.5, 1].map((share) => (
        <G key={share}>
          <GridLine
            y={bottom - share * plot.height}
            xRange={[0, plot.width]}
            opacity={share === 0 ? 0.6 : 0.2}
          />
          <ChartText
            text={tickText(top * share, top)}
            x={labelX}
            y={bottom - share * plot.height + 4}
            fontSize={FONT_SIZE}
          />
        </G>
      ))}
      {labelled.map((slot) => {
        const { x, width } = barPlace(slot - first, count, plot.width);
        return (
          <ChartText
            key={slot}
            text={String(slot)}
            x={x + width / 2}
            y={bottom + 18}
            fontSize={FONT_SIZE}
            alignText="center"
          />
        );
      })}
    </ChartCanvas>
  );
}

/** A finger on the plot selects the bar under it. */
export function EnergyAllGraph({ mode, date, entries, unit, selectedBarIndex, onPointAt }: Props) {
  const [size, onLayout] = useLayout();
  const plot = { width: size.width - INSET.right, height: size.height - INSET.top - INSET.bottom };
  const top = axisTop(entries, unit);
  const point = (pan?: Pan) => pan && onPointAt(nearestBar(pan.startX + pan.dx, entries.length, plot.width));
  return (
    <View onLayout={onLayout} style={{ flex: 1, minHeight: 180 }}>
      {plot.width > 0 && plot.height > 0 && (
        <>
          <Axes mode={mode} date={date} unit={unit} top={top} plot={plot} />
          <PanArea
            testID="energy-scrub"
            onPan={point}
            onPanEnd={point}
            style={[plot, { position: "absolute", top: INSET.top }]}
          >
            <EnergyAllBars
              {...plot}
              entries={entries}
              maxValue={top / inShownUnits(1, unit)}
              selectedBarIndex={selectedBarIndex}
              growKey={entries}
            />
          </PanArea>
        </>
      )}
    </View>
  );
}
