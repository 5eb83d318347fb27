import { i18n, type TextKey, toListText } from "@/i18n";
import type { Weekday, WeekdayFlags } from "@/model/automationTrigger";

/** The days stand in the order in which a week is shown. */
export const WEEK: { day: Weekday; letter: TextKey; name: TextKey }[] = [
  { day: "monday", letter: "M_MONDAY", name: "Monday" },
  { day: "tuesday", letter: "T_TUESDAY", name: "Tuesday" },
  { day: "wednesday", letter: "W_WEDNESDAY", name: "Wednesday" },
  { day: "thursday", letter: "T_THURSDAY", name: "Thursday" },
  { day: "friday", letter: "F_FRIDAY", name: "Friday" },
  { day: "saturday", letter: "S_SATURDAY", name: "Saturday" },
  { day: "sunday", letter: "S_SUNDAY", name: "Sunday" },
];

/** Names the days in words, or gives the empty text when there are none. */
export function selectDayOfWeekDescription(days: WeekdayFlags): string {
  const selected = WEEK.filter(({ day }) => days[day]);
  if (selected.length === 0) return "";
  if (selected.length === 7) return i18n.t("Every day");
  if (selected.length === 2 && days.saturday && days.sunday) return i18n.t("Every Weekends");
  if (selected.length === 5 && !days.saturday && !days.sunday) return i18n.t("Every Weekdays");
  return i18n.t("Every {{days}}", { days: toListText(selected.map(({ name }) => i18n.t(name))) });
}
