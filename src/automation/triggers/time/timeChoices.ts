/*
 * Converts time triggers and time-and-day conditions between their stored UTC form and the local
 * form that the editors change, and describes a condition in words. A weekday can't be converted
 * without a time, so each conversion of days gets the time that belongs to them. Callers pass in
 * the current moment, which places a bare time of day on a date.
 */
import { selectDayOfWeekDescription } from "@/automation/shared/time/weekdays";
import { i18n } from "@/i18n";
import { AutomationFilterDatetime } from "@/model/automation";
import {
  AutomationTriggerDatetime,
  AutomationTriggerDatetimeDays,
  convertMomentToUTCHhMmString,
  defaultDatetime,
  defaultSelectedWeekdays,
  localHhMmString,
  localTimeOfDay,
  toWeekdayFlags,
  utcTimeOfDay,
  type WeekdayFlags,
  WEEKDAYS,
} from "@/model/automationTrigger";

// The cloud keeps times and weekdays in UTC. The user chooses both in the phone's own zone.

const HOUR = 3_600_000;

/**
 * Five hours behind UTC, Monday 02:00 in UTC is Sunday 21:00, so Monday's flag becomes Sunday's.
 * At 12:00 in UTC the day would stay.
 */
const toLocalDays = (days: WeekdayFlags, time: Date) =>
  AutomationTriggerDatetimeDays.buildFrom(days).convertUTCToLocalZone(time);

const toUTCDays = (days: WeekdayFlags, time: Date) =>
  toWeekdayFlags(AutomationTriggerDatetimeDays.buildFrom(days).convertLocalToUTCZone(time));

interface TimeChoice {
  time: Date;
  days: WeekdayFlags;
}

export function toTimeChoice(loaded: AutomationTriggerDatetime | undefined, now: Date): TimeChoice {
  const time = utcTimeOfDay(loaded?.trigger.fireTime ?? defaultDatetime(now), now);
  // The days shift by the same time that the choice shows.
  return { time, days: toLocalDays(loaded?.trigger ?? defaultSelectedWeekdays(time), time) };
}

export const toTimeTrigger = ({ time, days }: TimeChoice, loaded?: AutomationTriggerDatetime) =>
  new AutomationTriggerDatetime({
    id: loaded?.id,
    type: "datetime",
    trigger: { ...toUTCDays(days, time), fire_time: convertMomentToUTCHhMmString(time) },
  });

export interface PeriodChoice {
  isAllDay: boolean;
  start: Date;
  end: Date;
  days: WeekdayFlags;
}

export function toPeriodChoice(filter: AutomationFilterDatetime | undefined, now: Date): PeriodChoice {
  // A whole day starts at local midnight, whatever start time is stored with it.
  const start = filter && !filter.allDay ? utcTimeOfDay(filter.startTime, now) : localTimeOfDay(0, 0, now);
  return {
    isAllDay: filter?.allDay ?? true,
    start,
    end: filter?.endTime ? utcTimeOfDay(filter.endTime, now) : new Date(start.getTime() + HOUR),
    days: filter?.localDays(now) ?? defaultSelectedWeekdays(start),
  };
}

export function toTimeFilter(
  { isAllDay, start, end, days }: PeriodChoice,
  now: Date,
): AutomationFilterDatetime {
  // The start decides how the weekdays shift. For a whole day that must be local midnight and not
  // the hidden picker's time: nine hours ahead of UTC, a local Monday starts at 15:00 on Sunday
  // and is stored as Sunday.
  const from = isAllDay ? localTimeOfDay(0, 0, now) : start;
  return new AutomationFilterDatetime({
    all_day: isAllDay,
    ...toUTCDays(days, from),
    start_time: convertMomentToUTCHhMmString(from),
    end_time: isAllDay ? undefined : convertMomentToUTCHhMmString(end),
  });
}

/** The result reads like "09:00 - 18:00: Every Weekdays". */
export function describePeriod({ isAllDay, start, end, days }: PeriodChoice): string {
  const time = isAllDay ? i18n.t("All day") : `${localHhMmString(start)} - ${localHhMmString(end)}`;
  return `${time}: ${selectDayOfWeekDescription(days)}`;
}

/** Returns the reason why a condition can't be saved, or undefined if it can. */
export function objectionTo(filter: AutomationFilterDatetime): string | undefined {
  // A whole day has no end time to compare, so only its weekdays are checked.
  if (!filter.allDay && filter.isInvalid()) return i18n.t("Start time and end time must be different");
  return WEEKDAYS.some((day) => filter[day]) ? undefined : i18n.t("None of the days are selected.");
}
