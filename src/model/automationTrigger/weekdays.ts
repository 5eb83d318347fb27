import { i18n, type TextKey } from "@/i18n";

export const WEEKDAYS = [
  "sunday",
  "monday",
  "tuesday",
  "wednesday",
  "thursday",
  "friday",
  "saturday",
] as const;
export type Weekday = (typeof WEEKDAYS)[number];
export type WeekdayFlags = Record<Weekday, boolean>;

/** A weekday that the cloud's record leaves out is off. */
export const toWeekdayFlags = (record: Partial<Record<Weekday, unknown>>): WeekdayFlags => ({
  sunday: record.sunday === true,
  monday: record.monday === true,
  tuesday: record.tuesday === true,
  wednesday: record.wednesday === true,
  thursday: record.thursday === true,
  friday: record.friday === true,
  saturday: record.saturday === true,
});

const DAY = 24 * 60 * 60 * 1000;

/** Returns how many days the local date of one instant is ahead of the UTC date of the other: -1, 0 or 1. */
const daysAhead = (local: Date, utc = local): number =>
  (Date.UTC(local.getFullYear(), local.getMonth(), local.getDate()) -
    Date.UTC(utc.getUTCFullYear(), utc.getUTCMonth(), utc.getUTCDate())) /
  DAY;

/**
 * A stored set holds weekdays of the UTC calendar, while a displayed set holds those of the phone's calendar.
 */
export class AutomationTriggerDatetimeDays implements WeekdayFlags {
  constructor(
    public sunday: boolean,
    public monday: boolean,
    public tuesday: boolean,
    public wednesday: boolean,
    public thursday: boolean,
    public friday: boolean,
    public saturday: boolean,
  ) {}

  static buildFrom(record: WeekdayFlags): AutomationTriggerDatetimeDays {
    const { sunday, monday, tuesday, wednesday, thursday, friday, saturday } = record;
    return new AutomationTriggerDatetimeDays(sunday, monday, tuesday, wednesday, thursday, friday, saturday);
  }

  /**
   * The time of day decides whether the weekdays shift, since only some times cross midnight between the
   * zones.
   */
  convertUTCToLocalZone(time: Date): AutomationTriggerDatetimeDays {
    return this.moved(daysAhead(time));
  }

  /**
   * A whole day was saved as the UTC time of its local midnight. Since then the clocks may have been changed, and
   * the time now lies an hour off, so the day is that of the nearest midnight.
   */
  convertWholeDaysToLocalZone(savedMidnight: Date): AutomationTriggerDatetimeDays {
    return this.moved(daysAhead(new Date(savedMidnight.getTime() + DAY / 2), savedMidnight));
  }

  convertLocalToUTCZone(time: Date): AutomationTriggerDatetimeDays {
    return this.moved(-daysAhead(time));
  }

  private moved(days: number): AutomationTriggerDatetimeDays {
    const from = (day: Weekday) => this[WEEKDAYS[(WEEKDAYS.indexOf(day) - days + 7) % 7] ?? day];
    return new AutomationTriggerDatetimeDays(
      from("sunday"),
      from("monday"),
      from("tuesday"),
      from("wednesday"),
      from("thursday"),
      from("friday"),
      from("saturday"),
    );
  }
}

/** A new time trigger or filter starts with every day selected, so the time of day makes no difference. */
export const defaultSelectedWeekdays = (_time?: Date): AutomationTriggerDatetimeDays =>
  new AutomationTriggerDatetimeDays(true, true, true, true, true, true, true);

const NAMES: [Weekday, TextKey][] = [
  ["monday", "Mon"],
  ["tuesday", "Tue"],
  ["wednesday", "Wed"],
  ["thursday", "Thu"],
  ["friday", "Fri"],
  ["saturday", "Sat"],
  ["sunday", "Sun"],
];

const isWeekend = (day: Weekday) => day === "saturday" || day === "sunday";

/** Names the days in words, or gives the empty text when there are none. */
export function stringWeekdays(days: WeekdayFlags): string {
  const selected = WEEKDAYS.filter((day) => days[day]);
  if (selected.length === 7) return i18n.t("Every day");
  if (selected.length === 5 && !selected.some(isWeekend)) return i18n.t("Weekdays");
  if (selected.length === 2 && selected.every(isWeekend)) return i18n.t("Weekends");
  return NAMES.filter(([day]) => days[day])
    .map(([, name]) => i18n.t(name))
    .join(i18n.t(", "));
}
