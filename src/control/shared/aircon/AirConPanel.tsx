import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { type AirConModeRange, modeRangeOf } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";
import { isSmallHeightScreen, Spacer } from "@/ui/layout";
import { SteadyScrollView } from "@/ui/press";
import { column } from "@/ui/screen";

import { ApplianceACModeTab } from "./ApplianceACModeTab";
import { ControlPowerButton } from "./buttons/ControlPowerButton";
import { ControlSlider } from "./ControlSlider";
import { HubReadings } from "./HubReadings";

const NO_CHOICE: AirConModeRange = { temp: [], vol: [], dir: [], dirh: [] };

/**
 * Lists what the present mode lets the user choose, and nothing in a mode that the air conditioner does not
 * have.
 */
export const choicesOf = ({ aircon, settings }: ApplianceAirCon): AirConModeRange =>
  modeRangeOf(aircon, settings.mode) ?? NO_CHOICE;

/** The callback gets a function that changes the settings on a copy of the air conditioner. */
export type EditAirCon = (edit: (copy: ApplianceAirCon) => void) => void;

interface AirConPanelProps {
  airConditioner: ApplianceAirCon;
  /** The modes stand in the order of their tabs. */
  modes: string[];
  /** The callback gets the tab's index in `modes`, even when that tab is already selected. */
  onModePress: (index: number) => void;
  onChange: EditAirCon;
  /** The children are the row of buttons beneath the modes. */
  children: ReactNode;
}

/** An air conditioner's remote control and the editor of an action's settings share this panel. */
export function AirConPanel({ airConditioner, modes, onModePress, onChange, children }: AirConPanelProps) {
  const { width, height } = useWindowDimensions();
  const isSmall = isSmallHeightScreen(height);
  // This is true for a phone that lies on its side.
  const isLow = isSmall && width > height;
  const { device, settings } = airConditioner;
  return (
    <SteadyScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={isLow ? styles.sideBySide : styles.growing}
    >
      <View style={[styles.upper, isLow ? styles.left : styles.growing]}>
        <HubReadings deviceId={device.id} />
        <Spacer />
        <ControlSlider
          isSmallScreen={isSmall}
          mode={settings.mode}
          onRelease={(temperature) => onChange((copy) => copy.changeTemperature(temperature))}
          range={choicesOf(airConditioner).temp}
          style={styles.slider}
          temperature={settings.temp}
          unit="c"
        />
        <Spacer />
      </View>
      <View style={[styles.lower, isLow && styles.right]}>
        <ControlPowerButton
          isEnabled={airConditioner.isOn()}
          isSmall={isSmall}
          onPress={() => onChange((copy) => copy.togglePower())}
        />
        <View style={[styles.tabs, isSmall && styles.smallTabs]}>
          <ApplianceACModeTab modes={modes} onPress={onModePress} selectedMode={settings.mode} />
        </View>
        {children}
      </View>
    </SteadyScrollView>
  );
}

const styles = StyleSheet.create({
  sideBySide: { flexGrow: 1, flexDirection: "row" },
  // A banner may lie over the top edge.
  upper: { alignItems: "center", paddingTop: 26 },
  growing: { flexGrow: 1 },
  lower: { alignItems: "center" },
  left: { flex: 1 },
  right: { flex: 2, justifyContent: "center" },
  slider: { marginVertical: 8 },
  tabs: { ...column, marginVertical: 16 },
  smallTabs: { marginVertical: 12 },
});
