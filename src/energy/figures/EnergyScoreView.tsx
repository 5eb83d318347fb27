import { StyleSheet, View } from "react-native";
import { Circle, Svg } from "react-native-svg";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { SelfConsumptionScore } from "@/model/energy";
import { IconName } from "@/model/iconNames";
import { useAppSelector } from "@/store/hooks";
import type { EnergyGraphMode } from "@/store/rootState";
import { TouchableCell } from "@/ui/cells";
import { formatter } from "@/ui/charts";
import { Icon } from "@/ui/icons";
import { Caption1Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { CHART_COLOR } from "../charts/constants";
import { UnitValueWithLabel } from "../shared/UnitValueWithLabel";
import { periodicity2ScoreKey } from "../state/graph/caches";
import { getPeriodicityFromMode } from "../state/graph/windows";

const SIZE = 62;
const RING = { cx: SIZE / 2, cy: SIZE / 2, r: 24, strokeWidth: 5, fill: "none" };
const CIRCUMFERENCE = 2 * Math.PI * RING.r;

function ScoreRing({ score }: { score: SelfConsumptionScore }) {
  const { surface } = useTheme().themeColors;
  const points = score.status === "maybe_valid" ? score.value : undefined;
  return (
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={[StyleSheet.absoluteFill]}>
        <Circle {...RING} stroke={surface.background} />
        {points !== undefined && points > 0 && (
          <Circle
            {...RING}
            stroke={CHART_COLOR.Summary}
            strokeLinecap="round"
            strokeDasharray={CIRCUMFERENCE}
            strokeDashoffset={CIRCUMFERENCE * (1 - Math.min(points, 100) / 100)}
            transform={`rotate(-90 ${RING.cx} ${RING.cy})`}
          />
        )}
      </Svg>
      <UnitValueWithLabel
        value={points === undefined ? "-" : formatter.format(points)}
        unit="Pt"
        style={styles.points}
      />
    </View>
  );
}

interface Props {
  deviceId: string;
  date: string;
  mode: EnergyGraphMode;
  showHeader: boolean;
  onPress?: () => void;
}

export function EnergyScoreView({ deviceId, date, mode, showHeader, onPress }: Props) {
  const { divider, primary } = useTheme().themeColors.elements;
  const score = useAppSelector(
    (state) =>
      state.energyGraphUI[periodicity2ScoreKey[getPeriodicityFromMode(mode)]][deviceId]?.[date]
        ?.self_consumption_score,
  );
  // The card keeps its height while the score of another day is on its way.
  if (!score) return <View style={{ height: 81, width: showHeader ? 0 : 8 }} />;

  const content = (
    <>
      {showHeader && <Caption1Text tone="secondary">{i18n.t("Tavelo Score")}</Caption1Text>}
      <View>
        <ScoreRing score={score} />
        {onPress && (
          <Icon name={IconName.Info} size={13} color={primary.mediumEmphasis} style={styles.info} />
        )}
      </View>
    </>
  );
  return (
    <>
      <View style={[styles.divider, { backgroundColor: divider }]} />
      {onPress ? (
        <TouchableCell itemId={GAScreenItemID.Energy_Score_Cell} onPress={onPress} style={styles.cell}>
          {content}
        </TouchableCell>
      ) : (
        <View style={styles.cell}>{content}</View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  divider: { width: 1, marginHorizontal: 8 },
  cell: { height: 81, alignItems: "center", justifyContent: "center", gap: 3, borderRadius: 8 },
  ring: { width: SIZE, height: SIZE, justifyContent: "center" },
  points: { marginLeft: 0 },
  info: { position: "absolute", top: 2, right: -9 },
});
