import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { ApplianceACModeTab, ControlPowerButton, ControlSlider, HubReadings } from "@/control/shared/aircon";
import { type AirConModeRange, modeNamesOf, modeRangeOf } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";
import { isSmallHeightScreen, Spacer } from "@/ui/layout";

import { ButtonRow } from "./ButtonRow";
import { ControlACBanner } from "./ControlACBanner";
import { OptionSheet, type SettingSheet, type SheetKind } from "./OptionSheet";
import { type SendSettings, useRemoteState } from "./useRemoteState";

interface ControlACViewProps {
  airConditioner: ApplianceAirCon;
  onUpdateSettings: SendSettings;
  isEcoModeVisible: boolean;
}

const NO_CHOICE: AirConModeRange = { temp: [], vol: [], dir: [], dirh: [] };

const EDIT_SETTING: Record<SettingSheet, (copy: ApplianceAirCon, value: string) => void> = {
  vol: (copy, value) => copy.changeAirVolume(value),
  dir: (copy, value) => copy.changeAirDirectionVertical(value),
  dirh: (copy, value) => copy.changeAirDirectionHorizontal(value),
};

/** The remote control of one air conditioner. */
export function ControlACView({ airConditioner, onUpdateSettings, isEcoModeVisible }: ControlACViewProps) {
  const { shown, change, changeExtra } = useRemoteState(airConditioner, onUpdateSettings);
  const { height } = useWindowDimensions();
  const [isSmall] = useState(isSmallHeightScreen(height));
  const [sheet, setSheet] = useState<{ kind: SheetKind; isShown: boolean }>();

  const { aircon, settings } = shown;
  const modes = Object.keys(aircon.range?.modes ?? {});
  const range = modeRangeOf(aircon, settings.mode) ?? NO_CHOICE;

  const chooseMode = (index: number) => {
    const mode = modes[index] ?? "";
    // Other modes may bring other extra functions.
    const withOverlay = shown.getExtras().length > 0;
    void change((copy) => copy.newSelectedMode(modeNamesOf(copy.aircon).indexOf(mode)), { withOverlay });
  };

  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <HubReadings deviceId={airConditioner.device.id} />
      </View>
      <Spacer />
      <ControlSlider
        isSmallScreen={isSmall}
        mode={settings.mode}
        onRelease={(temperature) => void change((copy) => copy.changeTemperature(temperature))}
        range={range.temp}
        style={styles.slider}
        temperature={settings.temp}
        unit="c"
      />
      <Spacer />
      <ControlPowerButton
        isEnabled={shown.isOn()}
        isSmall={isSmall}
        onPress={() => void change((copy) => copy.togglePower())}
      />
      <View style={styles.tabs}>
        <ApplianceACModeTab modes={modes} onPress={chooseMode} selectedMode={settings.mode} />
      </View>
      <ButtonRow
        appliance={shown}
        onExtra={(id, value) => void changeExtra(id, value)}
        onFixedButton={(button) =>
          void change((copy) => {
            copy.settings = copy.settings.with({ button });
          })
        }
        onOpenSheet={(kind) => setSheet({ kind, isShown: true })}
        range={range}
      />
      <ControlACBanner airConditioner={shown} isEcoModeVisible={isEcoModeVisible} />
      {sheet && (
        <OptionSheet
          appliance={shown}
          isShown={sheet.isShown}
          kind={sheet.kind}
          onClose={() => setSheet({ ...sheet, isShown: false })}
          onExtra={(kind, value) => void changeExtra(kind, value)}
          onSetting={(kind, value) => void change((copy) => EDIT_SETTING[kind](copy, value))}
          range={range}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center" },
  top: { marginTop: 30 },
  slider: { marginBottom: 8 },
  tabs: { alignSelf: "stretch", marginHorizontal: 16, marginVertical: 16 },
});
