import { useId } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Circle, LinearGradient, Path, Stop } from "react-native-svg";

import { BodyBoldText, SubheadlineText, Title1BoldText } from "@/ui/text";
import { CommonColors, DarkColors, LightColors, useTheme } from "@/ui/theme";

import { pieSlice } from "./batteryRules";

export const SVG_CIRCULAR_PROGRESS_SIZE = 234;

export const GAUGE = { outer: 116, inner: 70 };
export const GAUGE_TRACKS = { light: LightColors.brand.grey.grey200, dark: DarkColors.surface.card.default };

interface SvgCircularProgressProps {
  percent?: number;
  workingOperationStatus?: string;
  /** The fill runs from this colour at the top to `endColor` at the bottom. It is green unless both are given. */
  startColor?: string;
  endColor?: string;
}

const { outer, inner } = GAUGE;
const { green300 } = CommonColors.green;

/** The ring fills clockwise from the top as the charge level rises. */
export function SvgCircularProgress({
  percent,
  workingOperationStatus,
  startColor,
  endColor,
}: SvgCircularProgressProps) {
  const { currentTheme, themeColors } = useTheme();
  const id = `fill${useId().replace(/\W/g, "")}`;
  const [top, bottom] = startColor && endColor ? [startColor, endColor] : [green300, green300];
  const level = percent ?? 0;
  const disc = (r: number, fill: string) => <Circle cx={outer} cy={outer} fill={fill} r={r} />;
  return (
    <View style={styles.square}>
      <Svg height={2 * outer} width={2 * outer}>
        <LinearGradient gradientUnits="userSpaceOnUse" id={id} x1={outer} x2={outer} y1={0} y2={2 * outer}>
          <Stop offset={0} stopColor={top} />
          <Stop offset={1} stopColor={bottom} />
        </LinearGradient>
        {disc(outer, level >= 100 ? `url(#${id})` : GAUGE_TRACKS[currentTheme])}
        {level > 0 && level < 100 && <Path d={pieSlice(outer, level)} fill={`url(#${id})`} />}
        {disc(inner, themeColors.surface.background)}
      </Svg>
      <View style={styles.centre}>
        <Title1BoldText>
          {percent}
          <BodyBoldText>%</BodyBoldText>
        </Title1BoldText>
        {workingOperationStatus ? (
          <SubheadlineText numberOfLines={2} style={styles.status} tone="secondary">
            {workingOperationStatus}
          </SubheadlineText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  square: {
    width: SVG_CIRCULAR_PROGRESS_SIZE,
    height: SVG_CIRCULAR_PROGRESS_SIZE,
    alignItems: "center",
    justifyContent: "center",
  },
  centre: { position: "absolute", width: 2 * inner - 20, alignItems: "center" },
  status: { fontSize: 14, textAlign: "center" },
});
