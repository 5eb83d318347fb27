import { i18n, type TextKey } from "@/i18n";
import type { Weekday, WeekdayFlags } from "@/model/automationTrigger";

const DAYS: { day: Weekday; short: TextKey; full: TextKey }[] = [
  { day: "monday", short: "Mon", full: "Monday" },
  { day: "tuesday", short: "Tue", full: "Tuesday" },
  { day: "wednesday", short: "Wed", full: "Wednesday" },
  { day: "thursday", short: "Thu", full: "Thursday" },
  { day: "friday", short: "Fri", full: "Friday" },
  { day: "saturday", short: "Sat", full: "Saturday" },
  { day: "sunday", short: "Sun", full: "Sunday" },
];

export function getSelectedDays(flags: Partial<WeekdayFlags>): string {
  const selected = DAYS.filter(({ day }) => flags[day]);
  if (selected.length === 7) return i18n.t("Every day");
  if (selected.length === 2 && flags.saturday && flags.sunday) return i18n.t("Every Weekends");
  if (selected.length === 5 && !flags.saturday && !flags.sunday) return i18n.t("Every Weekdays");
  return selected.map(({ short, full }) => i18n.t(selected.length === 1 ? full : short)).join(" ");
}
