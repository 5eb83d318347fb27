import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { dayjs, formatDate } from "@/i18n/dates";
import { toLocalDay } from "@/store/toLocalDay";
import { TouchableButton } from "@/ui/buttons";
import { BodyText, Caption1Text, HeadlineText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { daysInMonth } from "../state/graph/windows";

export const MONTH_HEIGHT = 320;
const WEEKDAYS = [0, 1, 2, 3, 4, 5, 6];
const DAY_SHARE = 100 / 7 - 0.001;

/** The days are written "YYYY-MM-DD". */
interface Marks {
  selected: string;
  firstDay: string;
  today: string;
  disabled: boolean;
  onDayPress: (day: string) => void;
}

function Day({ date, selected, firstDay, today, disabled, onDayPress }: Marks & { date: Date }) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  const day = toLocalDay(date);
  const hasData = day >= firstDay && day <= today;
  const isSelected = hasData && day === selected;
  const isOff = disabled || !hasData;
  return (
    <TouchableButton
      aria-label={formatDate(date, "LL")}
      aria-pressed={isSelected}
      disabled={isOff}
      onPress={() => onDayPress(day)}
      style={styles.day}
    >
      <View
        style={[
          styles.ring,
          day === today && { borderWidth: 1, borderColor: highEmphasis },
          isSelected && { backgroundColor: highEmphasis },
        ]}
      >
        <BodyText tone={isSelected ? "inverse" : isOff ? "disabled" : "primary"}>{date.getDate()}</BodyText>
      </View>
    </TouchableButton>
  );
}

/** `month` counts the months since the year 0. */
export function CalendarMonth({ month, ...marks }: Marks & { month: number }) {
  const backgroundColor = useTheme().themeColors.elements.primary.highEmphasis;
  const dateOf = (day: number) => new Date(Math.floor(month / 12), month % 12, day);
  const first = dateOf(1);
  const isSelectedMonth = dayjs(marks.selected).isSame(first, "month");
  return (
    <View style={styles.month}>
      <View style={styles.header}>
        {isSelectedMonth && <View style={[styles.dot, { backgroundColor }]} />}
        <HeadlineText role="heading">
          {i18n.t("{{month}} {{year}}", { month: formatDate(first, "MMMM"), year: first.getFullYear() })}
        </HeadlineText>
      </View>
      <View style={styles.grid}>
        {WEEKDAYS.map((weekday) => (
          <Caption1Text key={weekday} tone="secondary" style={styles.weekday}>
            {formatDate(dayjs(first).day(weekday), "ddd")}
          </Caption1Text>
        ))}
        <View style={{ width: `${DAY_SHARE * first.getDay()}%` }} />
        {Array.from({ length: daysInMonth(first) }, (_, index) => (
          <Day key={index} date={dateOf(index + 1)} {...marks} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  month: { height: MONTH_HEIGHT, width: "100%", maxWidth: 440, alignSelf: "center", paddingHorizontal: 16 },
  header: { height: 36, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  grid: { flexDirection: "row", flexWrap: "wrap" },
  weekday: { width: `${DAY_SHARE}%`, height: 20, textAlign: "center" },
  day: { width: `${DAY_SHARE}%`, height: 44, alignItems: "center", justifyContent: "center" },
  ring: { width: 32, height: 32, borderRadius: 16, alignItems: "center", justifyContent: "center" },
});
