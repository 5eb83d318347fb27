/*
 * Shows an air conditioner's controls in a panel, plus a sheet for picking its volume or an air
 * direction. The settings live with the parent: each edit is made on a copy, which goes out
 * through `onUpdateSettings` and returns as the next `airConditioner`. The only state kept here is
 * which setting the sheet is for and whether it is open.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import {
  AirConPanel,
  choicesOf,
  ControlAirDirectionButton,
  ControlAirDirectionHorizontalButton,
  ControlAirVolumeButton,
  type EditAirCon,
  type ListedSetting,
  SettingChoice,
  settingTitle,
} from "@/control/shared/aircon";
import { modeNamesOf } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";
import { ModalSheet } from "@/ui/sheets";

interface ActionACViewProps {
  airConditioner: ApplianceAirCon;
  /** The callback gets a changed copy, which the parent passes back as `airConditioner`. */
  onUpdateSettings: (appliance: ApplianceAirCon) => void;
}

/** The user chooses the settings that an action gives an air conditioner. Nothing is sent to it. */
export function ActionACView({ airConditioner, onUpdateSettings }: ActionACViewProps) {
  // Closing clears only `isShown`. `setting` stays, so the sheet keeps its label and content while
  // it is being hidden. Before the first opening the state is undefined and no sheet is rendered.
  const [sheet, setSheet] = useState<{ setting: ListedSetting; isShown: boolean }>();
  const { aircon, settings } = airConditioner;
  const modes = modeNamesOf(aircon);
  // A list with fewer than two entries leaves nothing to choose, so its button is left out below.
  const { vol, dir, dirh } = choicesOf(airConditioner);

  const change: EditAirCon = (edit) => {
    const copy = airConditioner.copyToEdit();
    edit(copy);
    onUpdateSettings(copy);
  };
  // Pressing the mode that is already selected reports no change to the parent.
  const chooseMode = (index: number) => {
    if (modes[index] !== settings.mode) change((copy) => copy.newSelectedMode(index));
  };
  const open = (setting: ListedSetting) => () => setSheet({ setting, isShown: true });
  const closeSheet = () => setSheet(sheet && { ...sheet, isShown: false });

  return (
    <>
      <AirConPanel airConditioner={airConditioner} modes={modes} onChange={change} onModePress={chooseMode}>
        <View style={styles.options}>
          {vol.length > 1 && <ControlAirVolumeButton onPress={open("vol")} vol={settings.vol} />}
          {dir.length > 1 && <ControlAirDirectionButton direction={settings.dir} onPress={open("dir")} />}
          {dirh.length > 1 && (
            <ControlAirDirectionHorizontalButton direction={settings.dirh} onPress={open("dirh")} />
          )}
        </View>
      </AirConPanel>
      {sheet && (
        <ModalSheet
          isModalVisible={sheet.isShown}
          label={settingTitle(sheet.setting)}
          modalContainer={
            <SettingChoice
              airConditioner={airConditioner}
              onChange={(edit) => {
                // Picking a value also ends the choice; without this call the sheet would stay
                // open over the panel.
                closeSheet();
                change(edit);
              }}
              setting={sheet.setting}
            />
          }
          onClosePressed={closeSheet}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  options: { height: 105, flexDirection: "row", justifyContent: "center", gap: 15 },
});
