import { Easing } from "react-native";
import { Path } from "react-native-svg";

import { barPath, GrowingLayer } from "@/ui/charts";
import { CommonColors, useTheme } from "@/ui/theme";

import { createEnergyAllRectChart } from "./bars";
import type { SummaryEntry } from "./summary";

const { aqua100, aqua300, aqua700 } = CommonColors.aqua;
const EASING = Easing.out(Easing.cubic);

interface Props {
  entries: SummaryEntry[];
  /** A bar with this value reaches the top. */
  maxValue: number;
  width: number;
  height: number;
  selectedBarIndex?: number;
  growKey?: unknown;
}

export function EnergyAllBars({ entries, maxValue, width, height, selectedBarIndex, growKey }: Props) {
  // On a dark card the deep shade would look like the other bars.
  const selectedFill = useTheme().currentTheme === "dark" ? aqua100 : aqua700;
  const paths = createEnergyAllRectChart(entries, maxValue, width, height).map((bar) =>
    barPath(bar.x + bar.width / 2, bar.width, height, height - bar.height, 3),
  );
  const selected = paths[selectedBarIndex ?? -1];
  const others = paths.filter((_, index) => index !== selectedBarIndex).join("");
  return (
    <GrowingLayer
      {...{ width, height, growKey }}
      baseline={height}
      duration={400}
      easing={EASING}
      testID="energy-bars"
    >
      {others ? <Path d={others} fill={aqua300} fillOpacity={0.7} /> : null}
      {selected ? <Path d={selected} fill={selectedFill} /> : null}
    </GrowingLayer>
  );
}
