import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import type { HomeEnergyColumn } from "@/model/energy";
import { useAppSelector } from "@/store/hooks";
import { OneLineTouchableCell } from "@/ui/cells";
import { roundNumber } from "@/ui/charts";
import { ChevronIcon } from "@/ui/icons";
import { Caption1Text, LargeTitleText, SubheadlineBoldText, SubheadlineText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { DateStepper, GraphSwitchMode } from "../parts/periodControls";
import { SlowSpinner } from "../parts/SlowSpinner";
import { selectToday } from "../state/today";
import { inShownUnits } from "./bars";
import { EnergyAllGraph } from "./EnergyAllGraph";
import { barLabel, periodLabel } from "./labels";
import { PERIODS } from "./summary";
import { useEnergyAllPeriod, useSummary } from "./useEnergyAllPeriod";

const MODES = ["DAY", "MONTH", "YEAR"] as const;

interface Props {
  selected: HomeEnergyColumn;
  onDeviceSelectionPressed: () => void;
}

/** The view charts one measured column by hour, day or month, with a readout of the selected bar. */
export function EnergyAllView({ selected, onDeviceSelectionPressed }: Props) {
  const { roundRect } = useTheme().themeCellStyle;
  const today = useAppSelector(selectToday);
  const { mode, date, column, show, isLoading } = useEnergyAllPeriod(selected);
  const { entries, bar, selectBar } = useSummary({ mode, date, column });
  const step = (count: number) => () => void show(mode, date.add(count, PERIODS[mode].unit));

  return (
    <View style={styles.view}>
      <View style={roundRect}>
        <OneLineTouchableCell
          label={<SubheadlineBoldText numberOfLines={2}>{column?.title}</SubheadlineBoldText>}
          rightElement={<ChevronIcon />}
          itemId={GAScreenItemID.EnergyAll_Header_Cell}
          onPress={onDeviceSelectionPressed}
        />
      </View>
      <View style={[roundRect, styles.card]}>
        <GraphSwitchMode
          modes={MODES}
          selected={mode}
          itemId={GAScreenItemID.GraphHeader_SwitchModeSelectMode_Cell}
          onSelect={(chosen) => void show(chosen, date)}
        />
        <DateStepper
          onBack={step(-1)}
          onNext={date.isBefore(today, PERIODS[mode].unit) ? step(1) : undefined}
        >
          <Caption1Text>{periodLabel(mode, date)}</Caption1Text>
        </DateStepper>
        <View accessible role="status" style={styles.readout} testID="energy-readout">
          <Caption1Text tone="secondary">{barLabel(mode, bar.date)}</Caption1Text>
          <LargeTitleText>
            {roundNumber(inShownUnits(bar.value, selected.unit), 3)}
            <SubheadlineText> {selected.unit.symbol}</SubheadlineText>
          </LargeTitleText>
        </View>
        <EnergyAllGraph
          {...{ mode, date, entries }}
          unit={selected.unit}
          selectedBarIndex={bar.index}
          onPointAt={selectBar}
        />
        <SlowSpinner isLoading={isLoading} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1, paddingTop: 24, gap: 16 },
  card: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 24, gap: 8 },
  readout: { alignItems: "center" },
});
