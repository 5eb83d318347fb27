import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { TouchableText } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { Caption2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { ChartColors } from "../charts/constants";
import { UnitValueWithLabel } from "../shared/UnitValueWithLabel";
import { toggleVisibleChart } from "../state/graph/actions";
import { selectTotals, selectViewFlags } from "../state/graph/selectors";
import { EnergyFilterButton } from "./EnergyFilterButton";
import { formatKilowattHours, smallestTotal } from "./figures";
import { type LegendEntry, legendOf } from "./legend";

interface InfoIconLabelProps extends Pick<LegendEntry, "title" | "kind"> {
  figure: string;
  disabled: boolean;
}

function InfoIconLabel({ title, kind, figure, disabled }: InfoIconLabelProps) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <View style={styles.entry}>
      <Icon name={IconName.Legend} size={10} color={disabled ? primary.disabled : ChartColors[kind].stroke} />
      <Caption2Text tone={disabled ? "disabled" : "primary"} style={{ marginLeft: 4 }}>
        {i18n.t("{{title}}: ", { title: title.map((word) => i18n.t(word)).join(" ") })}
      </Caption2Text>
      <UnitValueWithLabel value={figure} unit="kWh" disabled={disabled} style={{ marginLeft: 2 }} />
    </View>
  );
}

/** The legend lists the totals of the series that the chart shows, in their colours. */
export function GraphInfoView({ deviceId }: { deviceId: string }) {
  const dispatch = useAppDispatch();
  const mode = useAppSelector((state) => state.energyGraphUI.mode);
  const chartVisible = useAppSelector((state) => state.energyGraphUI.chartVisible);
  const totals = useAppSelector((state) => selectTotals(state, deviceId, state.energyGraphUI.date));
  const view = useAppSelector(selectViewFlags);
  const { rows, filterType } = legendOf(view, mode, totals);
  const smallest = smallestTotal(totals);

  const toRow = (entries: LegendEntry[], index: number) => {
    const labels = entries.map(({ title, kind, value }) => (
      <InfoIconLabel
        key={title.join()}
        title={title}
        kind={kind}
        figure={formatKilowattHours(value, smallest, mode)}
        disabled={!view.summaryVisible && !chartVisible[kind]}
      />
    ));
    const kind = filterType && entries[0]?.kind;
    return kind ? (
      <TouchableText
        key={index}
        role="checkbox"
        aria-checked={chartVisible[kind]}
        onPress={() => dispatch(toggleVisibleChart(kind))}
        style={styles.row}
      >
        {labels}
      </TouchableText>
    ) : (
      <View key={index} style={styles.row}>
        {labels}
      </View>
    );
  };

  return (
    <View style={styles.legend} testID="energy-legend">
      <View style={{ flex: 1 }}>{rows.map(toRow)}</View>
      {filterType && <EnergyFilterButton filterType={filterType} />}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: "row", alignItems: "flex-start", minHeight: 42 },
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 12 },
  entry: { flexDirection: "row", alignItems: "center" },
});
