/*
 * Provides the controls and captions that accompany the energy chart: the switch for the previous
 * period, the names of the two directions, and the place of the weather. Each component reads the
 * store for itself and renders nothing when the current mode or view has no use for it. The switch
 * and the place name share one line at the top, so the width of one depends on room kept for the
 * other.
 */
import { StyleSheet, View } from "react-native";

import { i18n, type TextKey } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { EnergyGraphMode, EnergyGraphVisible } from "@/store/rootState";
import { TouchableText } from "@/ui/buttons";
import { PaddingChartTop, YLabelWidth } from "@/ui/charts";
import { Icon } from "@/ui/icons";
import { Caption2Text } from "@/ui/text";
import { colors, useTheme } from "@/ui/theme";

import { logFetchFailure } from "../parts/logFetchFailure";
import { toggleEnergyComparisonVisible } from "../state/graph/fetching";
import { selectHighAndLowTemperature, selectViewFlags } from "../state/graph/selectors";
import { ChartHeight, WeatherRightMargin } from "./constants";

/**
 * DAY has no entry, and without a label the comparison switch isn't shown.
 */
const COMPARISONS: Partial<Record<EnergyGraphMode, TextKey>> = {
  WEEK: "Prev week",
  MONTH: "Prev month",
  YEAR: "Prev year",
};

export function EnergyComparisonButton({ deviceId }: { deviceId: string }) {
  const dispatch = useAppDispatch();
  const { primary } = useTheme().themeColors.elements;
  const label = useAppSelector((state) => COMPARISONS[state.energyGraphUI.mode]);
  const isOn = useAppSelector((state) => state.energyGraphUI.energyComparisonVisible);
  const { summaryVisible } = useAppSelector(selectViewFlags);
  // The hooks must all run before this return, since React needs the same hooks on every render.
  // The summary hides the switch because HistogramChart draws no grey bars there.
  if (!label || summaryVisible) return null;
  const color = isOn ? primary.highEmphasis : primary.mediumEmphasis;
  // A press toggles the comparison for this device, and a rejected promise goes to logFetchFailure
  // instead of staying unhandled.
  return (
    <TouchableText
      role="switch"
      aria-checked={isOn}
      hitSlop={15}
      onPress={() => void dispatch(toggleEnergyComparisonVisible(deviceId)).catch(logFetchFailure)}
      style={[styles.heading, { right: 16 }]}
    >
      <Icon name={isOn ? IconName.VisiblityON : IconName.VisiblityOFF} size={14} color={color} />
      <Caption2Text style={{ color }}>{i18n.t(label)}</Caption2Text>
    </TouchableText>
  );
}

/**
 * The order follows the drawing: discharging and buying rise above zero, charging and selling hang
 * below it. Views without an entry get no captions.
 */
const DIRECTIONS: Partial<Record<EnergyGraphVisible, [above: TextKey, below: TextKey]>> = {
  batteryOrEVCD: ["Discharging", "Charging"],
  Grid: ["Buy", "Sell"],
};

/** Names the two halves of a chart that reaches below zero. */
export function EnergyChartOverlayLabel() {
  const directions = useAppSelector((state) => DIRECTIONS[state.energyGraphUI.visible]);
  if (!directions) return null;
  // The box is as high as the plot and spreads its two texts, so the first sits at the top and the
  // second at the bottom. It ignores touches, which lets a swipe reach the chart beneath.
  return (
    <View style={styles.directions}>
      {directions.map((direction) => (
        <Caption2Text key={direction} tone="secondary">
          {i18n.t(direction)}
        </Caption2Text>
      ))}
    </View>
  );
}

interface WeatherPointNameProps {
  deviceId: string;
  chartWidth: number;
  onPress: () => void;
}

/** The label names the place whose weather is shown. In a day's chart it follows the high and the low. */
export function WeatherPointName({ deviceId, chartWidth, onPress }: WeatherPointNameProps) {
  const mode = useAppSelector((state) => state.energyGraphUI.mode);
  const name = useAppSelector((state) => state.energyGraphUI.weather[deviceId]?.metadata?.point_name);
  const temperatures = useAppSelector((state) => selectHighAndLowTemperature(state, deviceId));
  // Bars of a month or a year carry no weather icons, so no place is named for them.
  if (!name || mode === "MONTH" || mode === "YEAR") return null;
  // A day's heading shows the temperatures first, and 8 per character is reserved for them: 10
  // characters move the label from 52 to 132.
  const left = WeatherRightMargin + (mode === "DAY" ? 8 * temperatures.length : 0);
  // Outside a day, 100 is kept free for the comparison switch on the right. A week's chart 360
  // wide leaves 360 - 52 - 100 = 208, and a longer name is cut to one line.
  const maxWidth = chartWidth - left - (mode === "DAY" ? 0 : 100);
  return (
    <TouchableText hitSlop={15} onPress={onPress} style={[styles.heading, { left, maxWidth }]}>
      <Icon name={IconName.Location} size={14} color={colors.azure} />
      <Caption2Text numberOfLines={1} style={{ flexShrink: 1, color: colors.azure }}>
        {name}
      </Caption2Text>
    </TouchableText>
  );
}

/**
 * The heading style sets no horizontal place, so its users add `left` or `right` themselves.
 */
const styles = StyleSheet.create({
  heading: { position: "absolute", top: 4, flexDirection: "row", alignItems: "center", gap: 4 },
  directions: {
    position: "absolute",
    top: PaddingChartTop,
    right: YLabelWidth,
    height: ChartHeight,
    padding: 6,
    alignItems: "flex-end",
    justifyContent: "space-between",
    pointerEvents: "none",
  },
});
