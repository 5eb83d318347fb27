import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { dayjs } from "@/i18n/dates";
import type { HomeEnergyColumn } from "@/model/energy";
import { IconName } from "@/model/iconNames";
import { openIn } from "@/navigation/go";
import { initEnergy } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { TouchableCell } from "@/ui/cells";
import { useLayout } from "@/ui/charts";
import { Caption1Text, CellTitleWithRightIcon } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { logFetchFailure } from "../parts/logFetchFailure";
import { selectToday } from "../state/today";
import { EnergyAllBars } from "../whole_home/EnergyAllBars";
import { summarizeByMode } from "../whole_home/summary";

const LOWEST_TOP = 100;

/** The card shows today's hours of the column that stands for the whole home. */
export function AllThumbnailView({ column }: { column: HomeEnergyColumn }) {
  const dispatch = useAppDispatch();
  const { themeColors, themeCellStyle } = useTheme();
  const { run } = useRequest({ onFailure: logFetchFailure });
  const [size, onLayout] = useLayout();
  const entries = summarizeByMode("DAY", dayjs(useAppSelector(selectToday)), column);
  const top = Math.max(LOWEST_TOP, ...entries.map(({ value }) => value));

  const open = () =>
    run({
      write: () => dispatch(initEnergy({ needTodayHomeEnergy: true })),
      leave: () => openIn("RootEnergyAll", "EnergyAll", { selectedColumn: column }),
    });

  return (
    <TouchableCell
      itemId={GAScreenItemID.EnergyThumbnail_All_Cell}
      onPress={open}
      style={[themeCellStyle.roundRect, { height: 158 }]}
    >
      <CellTitleWithRightIcon title={i18n.t("ENERGY_ALL_SCREEN_TITLE")} iconName={IconName.Chevron} />
      <View onLayout={onLayout} style={styles.chart}>
        {size.width > 0 && size.height > 0 && <EnergyAllBars entries={entries} maxValue={top} {...size} />}
      </View>
      <View style={[styles.baseline, { backgroundColor: themeColors.elements.divider }]} />
      <Caption1Text numberOfLines={1} style={styles.title}>
        {column.title}
      </Caption1Text>
    </TouchableCell>
  );
}

const styles = StyleSheet.create({
  chart: { flex: 1, marginTop: 16, marginHorizontal: 16 },
  baseline: { height: 1, marginHorizontal: 12 },
  title: { margin: 16, marginTop: 12, textAlign: "right" },
});
