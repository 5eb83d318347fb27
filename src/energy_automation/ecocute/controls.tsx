/*
 * Holds the controls for shift mode, night start and hot water level. They keep no state: each
 * shows the value it is given and reports a choice upwards, the first two as a partial change to
 * the settings, the last as a bare number.
 */
import { View } from "react-native";

import { i18n } from "@/i18n";
import { TouchableTextWithBackground } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { TimeSelectCell } from "@/ui/pickers";
import { TabsHeader } from "@/ui/sheets";
import { BodyText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import {
  type EcoCuteEditing,
  SelectableNightBoilHours,
  SHIFT_MODES,
  shiftTabOf,
  type WaterLevel,
} from "./settings";

/**
 * The tab index is the position in `SHIFT_MODES`, and `shiftTabOf` goes the other way, from the
 * settings to a tab. An index outside the list would report undefined.
 */
export const ShiftModeTabs = ({ ecocute, change }: EcoCuteEditing) => (
  <TabsHeader
    isInsideContainer
    onPress={(tab) => change({ shiftAggressiveness: SHIFT_MODES[tab]?.value })}
    selected={shiftTabOf(ecocute)}
    showSelectedIcon
    tabs={SHIFT_MODES.map(({ label }) => i18n.t(label))}
  />
);

export const NightStartCell = ({ ecocute, change }: EcoCuteEditing) => (
  <TimeSelectCell
    label={i18n.t("Start time")}
    selectableHours={SelectableNightBoilHours}
    setTime={(nightBoilStartTime) => change({ nightBoilStartTime })}
    time={ecocute.nightBoilStartTime}
  />
);

interface WaterLevelsProps {
  levels: WaterLevel[];
  /**
   * Undefined, or a number that isn't among the levels, leaves all the buttons unselected.
   */
  selected: number | undefined;
  onSelect: (value: number) => void;
}

export function WaterLevels({ levels, selected, onSelect }: WaterLevelsProps) {
  const { elements, surface } = useTheme().themeColors;
  return (
    <View style={{ flexDirection: "row", padding: 16, paddingTop: 12, gap: 8 }}>
      {levels.map(({ value, icon, label }) => {
        // Icon and text share this colour, so both change together when the level is selected.
        const color = value === selected ? surface.default : elements.primary.highEmphasis;
        return (
          <TouchableTextWithBackground
            accessibilityLabel={i18n.t("Set hot water level {{level}}", { level: value })}
            isSelected={value === selected}
            key={value}
            leftIcon={() => <Icon color={color} name={icon} size={24} />}
            onPress={() => onSelect(value)}
            style={{ flexGrow: 1, minWidth: "26%" }}
            viewStyle={{ height: 44, paddingHorizontal: 8 }}
          >
            <BodyText style={{ color }}>{label ? i18n.t(label) : value}</BodyText>
          </TouchableTextWithBackground>
        );
      })}
    </View>
  );
}
