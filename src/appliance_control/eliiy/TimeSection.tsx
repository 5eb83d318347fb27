/*
 * Lets the user set when the battery charges and discharges. A window is one text that holds both
 * its start and its end, so each row reads its own edge from it and writes back the whole window
 * with that edge replaced. Which row is open is decided by the parent through `drum`, and the
 * edits go up through `onChange`. Overlaps are worked out anew on each render and marked on the
 * discharge rows.
 */
import { StyleSheet, View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n, type TextKey } from "@/i18n";
import { twoDigits } from "@/model/values";
import { CellGroup, CellSeparator, OneLineWithRightValueTextTouchableCell } from "@/ui/cells";
import { Icon, IconName } from "@/ui/icons";
import { HEIGHT, SinglePicker } from "@/ui/pickers/SinglePicker";
import { useJointChange } from "@/ui/pickers/useJointChange";
import { Caption1Text } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

import { KeptInView } from "./keepInView";
import type { ModeSetting, Settings, WindowSetting } from "./settings";
import {
  overlappingEdges,
  timeAt,
  type TimeOfDay,
  toClockText,
  type WindowEdge,
  withTime,
} from "./timeWindows";

/**
 * The untranslated label also serves as the row's React key and as its picker's name, so labels
 * must be unique.
 */
const ROWS: { window: WindowSetting; edge: WindowEdge; label: TextKey }[] = [
  { window: "charging_time_setting", edge: "start", label: "Start of charging" },
  { window: "charging_time_setting", edge: "end", label: "End of charging" },
  { window: "discharging_time_setting", edge: "start", label: "Start of discharge" },
  { window: "discharging_time_setting", edge: "end", label: "End of discharge" },
];

/**
 * Each hour stands at the index of its own value, which lets the hour picker use `time.hour` as
 * its index and the index as the hour.
 */
const HOURS = Array.from({ length: 24 }, (_, value) => ({ value, label: String(value) }));
/**
 * Here index and value differ: index 3 is minute 45, so the picker has to look up both ways.
 */
const MINUTES = [0, 15, 30, 45].map((value) => ({ value, label: twoDigits(value) }));

interface Drum {
  isOpen: boolean;
  onToggle: () => void;
}

interface TimeSectionProps {
  applianceId: string;
  settings: Settings;
  shown: ModeSetting[];
  drum: (name: string) => Drum;
  onChange: (changes: Partial<Settings>) => void;
}

const Warning = () => (
  <Icon color={CommonColors.amber.amber600} name={IconName.Warning} size={16} style={{ marginRight: 8 }} />
);

/** The section lists the time windows that the chosen mode uses. An overlap is pointed out, but can be saved. */
export function TimeSection({ applianceId, settings, shown, drum, onChange }: TimeSectionProps) {
  // "smart" uses the charging window alone and gets two rows, "normal" gets four, and
  // "energy_saving" gets none and so no section.
  const rows = ROWS.filter(({ window }) => shown.includes(window));
  if (rows.length === 0) return null;
  // A discharging window that the mode doesn't use still has a value in `settings`, and must not
  // cause a warning. Charging from 2:00 to 6:00 and discharging from 5:00 to 9:00 gives "start",
  // which marks the "Start of discharge" row.
  const overlapping = shown.includes("discharging_time_setting")
    ? overlappingEdges(settings.charging_time_setting, settings.discharging_time_setting)
    : [];
  return (
    <View>
      <CellGroup title={i18n.t("TIME SETTING")}>
        {rows.map(({ window, edge, label }) => (
          <TimeRow
            {...drum(label)}
            applianceId={applianceId}
            hasWarning={window === "discharging_time_setting" && overlapping.includes(edge)}
            key={label}
            label={i18n.t(label)}
            onChange={(time) => onChange({ [window]: withTime(settings[window], edge, time) })}
            time={timeAt(settings[window], edge)}
          />
        ))}
      </CellGroup>
      {overlapping.length > 0 && (
        <View style={styles.footer}>
          <Warning />
          <Caption1Text style={{ flexShrink: 1 }} tone="secondary">
            {i18n.t("Charging and discharging times overlap.")}
          </Caption1Text>
        </View>
      )}
    </View>
  );
}

interface TimeRowProps extends Drum {
  applianceId: string;
  label: string;
  time: TimeOfDay;
  hasWarning: boolean;
  onChange: (time: TimeOfDay) => void;
}

/** A minute that is not on a quarter hour is kept until the user turns the minute picker. */
const TimeRow = ({ applianceId, label, time, hasWarning, isOpen, onToggle, onChange }: TimeRowProps) => {
  // Both pickers change the same time through this one function, and each replaces just its own
  // part of the old value.
  const change = useJointChange(time, onChange);
  // A time of 22:32 has no matching minute item, so the minute picker stands at 00 while the row
  // still shows 22:32. Turning the hour to 23 gives 23:32, because the hour picker leaves the
  // minute alone.
  return (
    <KeptInView isOpen={isOpen}>
      <OneLineWithRightValueTextTouchableCell
        elementBeforeRightValue={hasWarning && <Warning />}
        isRightValueEdited={isOpen}
        itemId={GAScreenItemID.ControlEliiyPower_SelectTime_Cell}
        label={label}
        onRightValuePress={onToggle}
        rightValue={toClockText(time)}
      />
      {isOpen && (
        <>
          <CellSeparator />
          <View style={styles.drums}>
            <SinglePicker
              accessibilityLabel={i18n.t("Hour")}
              applianceId={applianceId}
              index={time.hour}
              itemId={GAScreenItemID.SelectTimeSetting_TimeHour_Drum}
              items={HOURS}
              onIndex={(hour) => change((old) => ({ ...old, hour }))}
              style={{ flex: 1 }}
            />
            <SinglePicker
              accessibilityLabel={i18n.t("Minute")}
              applianceId={applianceId}
              index={Math.max(
                0,
                MINUTES.findIndex(({ value }) => value === time.minute),
              )}
              itemId={GAScreenItemID.SelectTimeSetting_TimeMinute_Drum}
              items={MINUTES}
              onIndex={(index) => change((old) => ({ ...old, minute: MINUTES[index]!.value }))}
              style={{ flex: 1 }}
            />
          </View>
        </>
      )}
    </KeptInView>
  );
};

const styles = StyleSheet.create({
  drums: { height: HEIGHT, flexDirection: "row", marginHorizontal: 16 },
  footer: { flexDirection: "row", alignItems: "center", marginTop: 8, marginHorizontal: 16 },
});
