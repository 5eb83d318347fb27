/*
 * Lays out the panel, the button row, the banner and the option sheet for one air conditioner. All
 * of them draw the shown appliance from useRemoteState, and their edits return through change or
 * changeExtra, so they stay in step with each other. The sheet is the only state held here.
 */
import { useState } from "react";
import { View } from "react-native";

import { AirConPanel } from "@/control/shared/aircon";
import { modeNamesOf } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";

import { ButtonRow } from "./ButtonRow";
import { ControlACBanner } from "./ControlACBanner";
import { OptionSheet, type SheetKind } from "./OptionSheet";
import { type SendSettings, useRemoteState } from "./useRemoteState";

interface ControlACViewProps {
  airConditioner: ApplianceAirCon;
  onUpdateSettings: SendSettings;
  isEcoModeVisible: boolean;
}

export function ControlACView({ airConditioner, onUpdateSettings, isEcoModeVisible }: ControlACViewProps) {
  const { shown, change, changeExtra } = useRemoteState(airConditioner, onUpdateSettings);
  // Nothing is mounted before the first opening. Closing only clears isShown and keeps the kind,
  // so the sheet still knows its content.
  const [sheet, setSheet] = useState<{ kind: SheetKind; isShown: boolean }>();

  const modes = Object.keys(shown.aircon.range?.modes ?? {});
  // The index counts in the list given to the panel.
  const chooseMode = (index: number) => {
    const mode = modes[index] ?? "";
    // Another mode may offer other extra functions, so the overlay covers the buttons while they change.
    const withOverlay = shown.getExtras().length > 0;
    // The mode is looked up again by name, since newSelectedMode expects a position in
    // modeNamesOf, whose order may differ from the keys above.
    void change((copy) => copy.newSelectedMode(modeNamesOf(copy.aircon).indexOf(mode)), { withOverlay });
  };
  const pressFixedButton = (button: string) =>
    void change((copy) => {
      // The edit works on a copy, and with returns the settings to use, so the result has to be
      // assigned.
      copy.settings = copy.settings.with({ button });
    });

  return (
    <View style={{ flex: 1 }}>
      <AirConPanel
        airConditioner={shown}
        modes={modes}
        onChange={(edit) => void change(edit)}
        onModePress={chooseMode}
      >
        <ButtonRow
          appliance={shown}
          onExtra={(id, value) => void changeExtra(id, value)}
          onFixedButton={pressFixedButton}
          onOpenSheet={(kind) => setSheet({ kind, isShown: true })}
        />
      </AirConPanel>
      <ControlACBanner airConditioner={shown} isEcoModeVisible={isEcoModeVisible} />
      {sheet && (
        <OptionSheet
          appliance={shown}
          isShown={sheet.isShown}
          kind={sheet.kind}
          onChange={(edit) => void change(edit)}
          onClose={() => setSheet({ ...sheet, isShown: false })}
          onExtra={(kind, value) => void changeExtra(kind, value)}
        />
      )}
    </View>
  );
}
