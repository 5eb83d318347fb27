/*
 * Lays out the graph of one hub: the choice of period, the header, the figures, the chart and the
 * way to the full energy screen. The period's mode and date live in the store, where the controls
 * change them and the children read them back, so little is passed down but the hub's id.
 * ElectricityDispatcher draws nothing and keeps the data fresh. When the period fails to load, a
 * retry view replaces the figures and the chart.
 */
import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { OutlinedButton } from "@/ui/buttons";
import { NotLoaded } from "@/ui/screen";

import { EnergyStatus } from "../figures/EnergyStatus";
import { logFetchFailure } from "../parts/logFetchFailure";
import { GraphSwitchMode } from "../parts/periodControls";
import { energyGraphUISwitchMode, fetchEnergyGraphUI } from "../state/graph/fetching";
import { selectPeriodStatus } from "../state/graph/selectors";
import { selectHomeEnergyColumn } from "../state/home/selectors";
import { AppleWeatherLogo } from "../weather/AppleWeatherLogo";
import { ElectricityDispatcher } from "./ElectricityDispatcher";
import { GraphCard, PeriodFigures } from "./GraphCard";
import { GraphHeader } from "./GraphHeader";
import { ScoreNote } from "./ScoreNote";

const MODES = ["DAY", "WEEK", "MONTH", "YEAR"] as const;

export function EnergyGraph({ deviceId }: { deviceId: string }) {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const mode = useAppSelector((state) => state.energyGraphUI.mode);
  const date = useAppSelector((state) => state.energyGraphUI.date);
  // The hub may have no weather entry yet, in which case the logo gets undefined.
  const metadata = useAppSelector((state) => state.energyGraphUI.weather[deviceId]?.metadata);
  // EnergyAll needs this column as a parameter, so the button stays disabled without one. The
  // second check in onPress also narrows the type.
  const selectedColumn = useAppSelector(selectHomeEnergyColumn);
  // The comparison is made inside the selector, so moves between other statuses don't render the
  // whole graph again.
  const hasFailed = useAppSelector((state) => selectPeriodStatus(state, deviceId) === "failed");
  const [explainsScore, setExplainsScore] = useState(false);

  // The dispatcher, the mode switch and the header stay outside the failure branch. Refreshing
  // therefore goes on after a failure, and the user can still leave for a period that loads. Were
  // the dispatcher inside, a failure would unmount it.
  return (
    <View style={{ paddingTop: 16 }}>
      <ElectricityDispatcher deviceId={deviceId} />
      <GraphSwitchMode
        modes={MODES}
        selected={mode}
        reselects
        itemId={GAScreenItemID.GraphHeader_SwitchModeText_Cell}
        onSelect={(chosen) => void dispatch(energyGraphUISwitchMode(deviceId, chosen)).catch(logFetchFailure)}
      />
      <GraphHeader deviceId={deviceId} />
      {hasFailed ? (
        <NotLoaded
          hasFailed
          isLoading={false}
          reload={() => dispatch(fetchEnergyGraphUI(deviceId)).catch(logFetchFailure)}
        />
      ) : (
        <>
          <PeriodFigures deviceId={deviceId}>
            <EnergyStatus
              deviceId={deviceId}
              date={date}
              mode={mode}
              onPressStatus={() => setExplainsScore(true)}
            />
          </PeriodFigures>
          <GraphCard deviceId={deviceId} />
          <View style={{ height: 44, paddingTop: 8, paddingRight: 16 }}>
            <AppleWeatherLogo metadata={metadata} />
          </View>
        </>
      )}
      <OutlinedButton
        label={i18n.t("ENERGY_ALL_SCREEN_TITLE")}
        itemId={GAScreenItemID.EnergyAll_Button}
        isDisabled={!selectedColumn}
        onPress={() => selectedColumn && navigation.navigate("EnergyAll", { selectedColumn })}
      />
      <ScoreNote isVisible={explainsScore} onClose={() => setExplainsScore(false)} />
    </View>
  );
}
