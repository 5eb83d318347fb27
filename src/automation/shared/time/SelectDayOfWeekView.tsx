import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { AutomationTriggerDatetimeDays, type Weekday, type WeekdayFlags } from "@/model/automationTrigger";
import { CellGroup } from "@/ui/cells";
import { Touchable } from "@/ui/press";
import { DescriptionText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { selectDayOfWeekDescription, WEEK } from "./weekdays";

interface SelectDayOfWeekViewProps {
  /** Only the first value is read; later changes of this prop are ignored. */
  initialLocalDays: WeekdayFlags;
  onUpdatedLocalDays: (days: AutomationTriggerDatetimeDays) => void;
}

export function SelectDayOfWeekView({ initialLocalDays, onUpdatedLocalDays }: SelectDayOfWeekViewProps) {
  const [days, setDays] = useState(initialLocalDays);
  const flip = (day: Weekday) => {
    const changed = AutomationTriggerDatetimeDays.buildFrom({ ...days, [day]: !days[day] });
    setDays(changed);
    onUpdatedLocalDays(changed);
  };
  return (
    // The space keeps the caption's height when no day is chosen.
    <CellGroup note={selectDayOfWeekDescription(days) || " "} title={i18n.t("DAY")}>
      <View style={styles.week}>
        {WEEK.map(({ day, letter, name }) => (
          <Touchable
            aria-checked={days[day]}
            aria-label={i18n.t(name)}
            key={day}
            onPress={() => flip(day)}
            pressedOpacity={0.6}
            role="checkbox"
            style={styles.day}
          >
            <DayCircle isSelected={days[day]} letter={i18n.t(letter)} />
          </Touchable>
        ))}
      </View>
    </CellGroup>
  );
}

function DayCircle({ letter, isSelected }: { letter: string; isSelected: boolean }) {
  const { currentTheme, themeColors } = useTheme();
  const { primary, secondary, sand } = themeColors.elements;
  const [ink, inverse] = currentTheme === "light" ? [primary, sand] : [sand, secondary];
  const look = isSelected
    ? { backgroundColor: ink.highEmphasis }
    : { borderWidth: 1, borderColor: ink.mediumEmphasis };
  return (
    <View style={[styles.circle, look]}>
      <DescriptionText style={{ color: isSelected ? inverse.highEmphasis : ink.mediumEmphasis }}>
        {letter}
      </DescriptionText>
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: "row", paddingHorizontal: 8 },
  day: { flex: 1, alignItems: "center", paddingVertical: 16 },
  circle: { width: 32, height: 32, borderRadius: 16, alignItems: "center", justifyContent: "center" },
});
