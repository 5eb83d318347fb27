import { StyleSheet, View } from "react-native";

import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { type EnergyGraphMode, EnergyGraphUIEnables } from "@/store/rootState";
import { formatter } from "@/ui/charts";
import { Caption1Text, Caption2Text, InlineSupportLinkText, RoundedBorderText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { UnitValueWithLabel, useMini } from "../shared/UnitValueWithLabel";
import { hasCharges, periodicity2ChargeKey } from "../state/graph/caches";
import { selectHubEnables, selectTotals, showsChargeAndElectricity } from "../state/graph/selectors";
import { getPeriodicityFromMode } from "../state/graph/windows";
import { EnergyScoreView } from "./EnergyScoreView";
import { formatKilowattHours } from "./figures";

interface Period {
  deviceId: string;
  /** This is any day of the period. The mode sets the period's length. */
  date: string;
  mode: EnergyGraphMode;
}

function EnergyStatusView({ deviceId, date, mode, showHeader }: Period & { showHeader: boolean }) {
  const totals = useAppSelector((state) => selectTotals(state, deviceId, date, mode));
  const isHomeOnly = useAppSelector(
    (state) => selectHubEnables(state, deviceId) === EnergyGraphUIEnables.Home,
  );
  const charges = useAppSelector(
    (state) => state.energyGraphUI[periodicity2ChargeKey[getPeriodicityFromMode(mode)]][deviceId]?.[date],
  );

  const bought = isHomeOnly ? totals.homeConsumed : totals.fromGrid;
  const smallest = Math.min(bought ?? 0, totals.toGrid ?? 0);
  const rows = [
    { title: i18n.t("Buy"), energy: bought, yen: charges?.from_grid?.charge },
    { title: i18n.t("Sell"), energy: totals.toGrid, yen: charges?.to_grid?.charge },
  ].flatMap(({ title, energy, yen }) =>
    energy === undefined
      ? []
      : {
          title,
          energy: formatKilowattHours(energy, smallest, mode),
          yen: yen == null ? "-" : formatter.format(yen),
        },
  );

  return (
    <View style={styles.status}>
      {showHeader && bought !== undefined && (
        <Caption1Text tone="secondary">{i18n.t("Estimated Rates")}</Caption1Text>
      )}
      {rows.map(({ title, energy, yen }) => (
        <View key={title} accessible style={styles.row} testID="energy-trade">
          <RoundedBorderText title={title} />
          <UnitValueWithLabel value={energy} unit="kWh" style={styles.figure} />
          <UnitValueWithLabel value={yen} unit={i18n.t("yen")} style={styles.figure} />
        </View>
      ))}
    </View>
  );
}

function ChargeAnnotation() {
  const url = URLs.AboutElectricityCharge;
  const here = (
    <InlineSupportLinkText jaURL={url} textElement={Caption2Text}>
      {i18n.t("here")}
    </InlineSupportLinkText>
  );
  return (
    <Caption2Text tone="secondary" style={styles.annotation}>
      {i18n.tt(
        "※ The estimated rates might differ from the actual amount billed. For more information, click {{here}}.",
        { here },
      )}
    </Caption2Text>
  );
}

export const useChargeAndElectricity = (deviceId: string): boolean =>
  useAppSelector((state) => showsChargeAndElectricity(selectHubEnables(state, deviceId)));

/** The hub's card on the tab shows a day's purchase, sale and score in this plain row. */
export const EnergyStatusRow = (day: Omit<Period, "mode">) => (
  <View style={styles.plain}>
    <EnergyStatusView {...day} mode="DAY" showHeader={false} />
    <EnergyScoreView {...day} mode="DAY" showHeader={false} />
  </View>
);

/** Above the graph, purchase, sale and score stand in a card with headers. */
export function EnergyStatus({ onPressStatus, ...period }: Period & { onPressStatus: () => void }) {
  const backgroundColor = useTheme().themeColors.surface.card.default;
  const isPriced = useAppSelector((state) => hasCharges(state.energyGraphUI, period.deviceId));
  const paddingHorizontal = useMini() ? 12 : 16;
  if (!useChargeAndElectricity(period.deviceId)) return null;
  return (
    <View style={{ marginBottom: 24 }}>
      <View style={[styles.card, { backgroundColor, paddingHorizontal }]}>
        <EnergyStatusView {...period} showHeader />
        <EnergyScoreView {...period} showHeader onPress={onPressStatus} />
      </View>
      {isPriced && <ChargeAnnotation />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", borderRadius: 24, paddingVertical: 16 },
  plain: { flexDirection: "row", paddingLeft: 16, paddingRight: 8, paddingVertical: 8 },
  status: { flex: 1, justifyContent: "center", gap: 8 },
  row: { flexDirection: "row", alignItems: "center" },
  figure: { flex: 1, minWidth: 68, alignItems: "flex-end", marginLeft: 0 },
  annotation: { marginTop: 8, marginHorizontal: 16 },
});
