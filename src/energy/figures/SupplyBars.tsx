import { useId } from "react";
import { View } from "react-native";
import { ClipPath, G, Rect } from "react-native-svg";

import { i18n, type TextKey } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { useAppSelector } from "@/store/hooks";
import { ChartCanvas, ChartIcon, ChartText } from "@/ui/charts";
import { Caption2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { CHART_COLOR, getBatteryOrEVCDIcon } from "../charts/constants";
import { selectTotals } from "../state/graph/selectors";
import { chargedTotal, placeLabels, toShares } from "./figures";

interface Item {
  name: TextKey;
  energy: number;
  iconName: IconName;
  color: string;
}

const HEIGHT = 48;
const BAR = { y: 28, height: 8 };
const BASELINE = 20;
const ICON_SPACE = 20;

/** All digits of the chart font have one width, and the percent sign is four points wider. */
const labelWidth = (label: string) => ICON_SPACE + 6.1 * label.length + 4;

function SupplyBarChartView({ label, items, width }: { label: TextKey; items: Item[]; width: number }) {
  const clip = useId().replace(/\W/g, "");
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  const shares = toShares(items, width);
  const lefts = placeLabels(
    shares.map((share) => ({ middle: share.offset + share.width / 2, width: labelWidth(share.label) })),
    width,
  );
  return (
    <View>
      <Caption2Text tone="secondary" style={{ marginTop: 4 }}>
        {i18n.t(label)}
      </Caption2Text>
      <ChartCanvas
        width={width}
        height={HEIGHT}
        label={shares.map((share) => `${i18n.t(share.name)} ${share.label}`).join(", ") || "0%"}
      >
        <ClipPath id={clip}>
          <Rect {...BAR} width={width} rx={4} />
        </ClipPath>
        <G clipPath={`url(#${clip})`}>
          {shares.length === 0 && <Rect {...BAR} width={width} fill={mediumEmphasis} />}
          {shares.map((share) => (
            <Rect key={share.color} {...BAR} x={share.offset} width={share.width} fill={share.color} />
          ))}
        </G>
        {shares.length === 0 && <ChartText text="0%" x={4} y={BASELINE} />}
        {shares.map(({ label: text, iconName, color }, index) => (
          <G key={color} transform={`translate(${lefts[index]} 0)`}>
            <ChartIcon iconName={iconName} color={color} x={0} y={BASELINE - 12} />
            <ChartText text={text} x={ICON_SPACE} y={BASELINE} />
          </G>
        ))}
      </ChartCanvas>
    </View>
  );
}

/** Shows where the period's energy came from and where it went. */
export function SupplyBars({ deviceId, width }: { deviceId: string; width: number }) {
  const totals = useAppSelector((state) => selectTotals(state, deviceId, state.energyGraphUI.date));
  const storageIcon = useAppSelector((state) => getBatteryOrEVCDIcon(state.energyGraphUI.enables));
  const { fromEVCD = 0, fromStorageBattery = 0, fromSolarPower = 0, fromGrid = 0 } = totals;
  const { toGrid = 0, homeConsumed = 0 } = totals;

  const storage = { name: "Battery", iconName: storageIcon, color: CHART_COLOR.BatteryOrEVCD } as const;
  const grid = { name: "Grid", iconName: IconName.ControlGrid, color: CHART_COLOR.Grid } as const;
  const from: Item[] = [
    { ...storage, energy: fromEVCD + fromStorageBattery },
    {
      name: "Solar",
      iconName: IconName.ControlSolar,
      color: CHART_COLOR.SolarOrFuelCell,
      energy: fromSolarPower,
    },
    { ...grid, energy: fromGrid },
  ];
  const to: Item[] = [
    { ...storage, energy: chargedTotal(totals) },
    { ...grid, energy: toGrid },
    { name: "Home", iconName: IconName.ControlHome, color: CHART_COLOR.Home, energy: homeConsumed },
  ];
  return (
    <View>
      <SupplyBarChartView label="Supply (From)" items={from} width={width} />
      <SupplyBarChartView label="Supply (To)" items={to} width={width} />
    </View>
  );
}
