/*
 * Edits the power, mode, temperature, fan and air direction that an action will set. The settings
 * belong to the caller: each change is made on a copy, handed to `onUpdateSettings`, and shown
 * once the copy comes back as `airConditioner`. The current mode's range decides which
 * temperatures and options are offered, so choosing a mode can change the other controls. The view
 * itself keeps only the screen's size class and the state of the option sheet.
 */
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import {
  AirConditionerAirDirectionView,
  AirConditionerAirVolumeView,
  ApplianceACModeTab,
  ControlAirDirectionButton,
  ControlAirDirectionHorizontalButton,
  ControlAirVolumeButton,
  ControlPowerButton,
  ControlSlider,
  HubReadings,
} from "@/control/shared/aircon";
import { type AirConModeRange, modeNamesOf, modeRangeOf } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";
import { isSmallHeightScreen, Spacer } from "@/ui/layout";
import { ModalSheet } from "@/ui/sheets";

interface ActionACViewProps {
  /** Its settings are the ones being edited. */
  airConditioner: ApplianceAirCon;
  /** Gets a changed copy, to be handed back as `airConditioner`. */
  onUpdateSettings: (appliance: ApplianceAirCon) => void;
}

/**
 * These names are keys of both the settings and a mode's range, and are used to index both, so
 * they must match the model's field names.
 */
type Option = "vol" | "dir" | "dirh";

/** A mode that the air conditioner does not have. */
const NO_CHOICE: AirConModeRange = { temp: [], vol: [], dir: [], dirh: [] };

/** Chooses the settings that an action gives an air conditioner. It sends nothing. */
export function ActionACView({ airConditioner, onUpdateSettings }: ActionACViewProps) {
  const { height } = useWindowDimensions();
  // Only the first render's result is kept, so the controls don't change size when the window's
  // height does.
  const [isSmall] = useState(isSmallHeightScreen(height));
  // Closing keeps the option and only clears `isShown`, so the sheet still has its content while
  // it goes away. Before the first opening there is no sheet at all.
  const [sheet, setSheet] = useState<{ option: Option; isShown: boolean }>();

  const { aircon, device, settings } = airConditioner;
  const modes = modeNamesOf(aircon);
  // For a mode without a range, the slider gets an empty list and no option button appears.
  const range = modeRangeOf(aircon, settings.mode) ?? NO_CHOICE;

  // The edits below write to the object they are given. Without the copy they would change the
  // caller's own object in place, and React could miss the update.
  const change = (edit: (copy: ApplianceAirCon) => void) => {
    const copy = airConditioner.with({});
    edit(copy);
    onUpdateSettings(copy);
  };
  // The index refers to `modes`, the same array that the tabs show. Pressing the selected mode
  // again is ignored, so it reports no change.
  const chooseMode = (index: number) => {
    if (modes[index] !== settings.mode) change((copy) => copy.newSelectedMode(index));
  };
  const chooseOption = (option: Option) => (value: string) => {
    setSheet({ option, isShown: false });
    change((copy) => {
      // The key is computed from the option: choosing "2" for "vol" calls `with({ vol: "2" })`.
      copy.settings = copy.settings.with({ [option]: value });
    });
  };
  const open = (option: Option) => () => setSheet({ option, isShown: true });

  // An option's button appears only if there is a real choice: a range of `["auto"]` shows none,
  // `["auto", "1"]` does.
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <HubReadings deviceId={device.id} />
      </View>
      <Spacer />
      <ControlSlider
        isSmallScreen={isSmall}
        mode={settings.mode}
        onRelease={(temperature) => change((copy) => copy.changeTemperature(temperature))}
        range={range.temp}
        style={styles.slider}
        temperature={settings.temp}
        unit="c"
      />
      <Spacer />
      <ControlPowerButton
        isEnabled={airConditioner.isOn()}
        isSmall={isSmall}
        onPress={() => change((copy) => copy.togglePower())}
      />
      <View style={styles.tabs}>
        <ApplianceACModeTab modes={modes} onPress={chooseMode} selectedMode={settings.mode} />
      </View>
      <View style={styles.options}>
        {range.vol.length > 1 && <ControlAirVolumeButton onPress={open("vol")} vol={settings.vol} />}
        {range.dir.length > 1 && <ControlAirDirectionButton direction={settings.dir} onPress={open("dir")} />}
        {range.dirh.length > 1 && (
          <ControlAirDirectionHorizontalButton direction={settings.dirh} onPress={open("dirh")} />
        )}
      </View>
      {sheet && (
        <ModalSheet
          isModalVisible={sheet.isShown}
          modalContainer={
            <OptionChoice
              onChoose={chooseOption(sheet.option)}
              option={sheet.option}
              selected={settings[sheet.option]}
              values={range[sheet.option]}
            />
          }
          onClosePressed={() => setSheet({ ...sheet, isShown: false })}
        />
      )}
    </View>
  );
}

interface OptionChoiceProps {
  option: Option;
  values: string[];
  selected: string;
  onChoose: (value: string) => void;
}

/**
 * Both air directions share one view, which learns from `airDirectionType` which of them it is
 * showing.
 */
const OptionChoice = ({ option, values, selected, onChoose }: OptionChoiceProps) =>
  option === "vol" ? (
    <AirConditionerAirVolumeView
      airVolumeList={values}
      onAirVolumePress={onChoose}
      selectedAirVolume={selected}
    />
  ) : (
    <AirConditionerAirDirectionView
      airDirectionList={values}
      airDirectionType={option}
      onAirDirectionPress={onChoose}
      selectedAirDirection={selected}
    />
  );

/**
 * The options row has a fixed height, so the controls above it stay in place when a mode offers no
 * options.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center" },
  top: { marginTop: 30 },
  slider: { marginBottom: 8 },
  tabs: { alignSelf: "stretch", marginHorizontal: 16, marginVertical: 16 },
  options: { height: 105, flexDirection: "row", justifyContent: "center", gap: 15 },
});
