import { i18n } from "@/i18n";

import {
  AutomationTriggerDatetimeDays,
  convertMomentToUTCHhMmString,
  describeTimeAndDays,
  localHhMmString,
  localTimeOfDay,
  stringWeekdays,
  toWeekdayFlags,
  utcTimeOfDay,
  type WeekdayFlags,
} from "../automationTrigger";
import { type JsonObject, omitAbsent, toText } from "../json";

/** The filter limits when an automation may run. Its times and weekdays are in UTC. */
export class AutomationFilterDatetime implements WeekdayFlags {
  readonly allDay: boolean;
  readonly sunday!: boolean;
  readonly monday!: boolean;
  readonly tuesday!: boolean;
  readonly wednesday!: boolean;
  readonly thursday!: boolean;
  readonly friday!: boolean;
  readonly saturday!: boolean;
  readonly startTime?: string;
  readonly endTime?: string;

  constructor(json: JsonObject) {
    this.allDay = json.all_day === true;
    Object.assign(this, toWeekdayFlags(json));
    this.startTime = toText(json.start_time);
    this.endTime = toText(json.end_time);
  }

  /** The editor refuses a filter that ends when it starts, unless it lasts all day. */
  isInvalid(): boolean {
    return this.startTime === this.endTime;
  }

  /** Returns the weekdays in the phone's calendar. */
  localDays(now = new Date()): AutomationTriggerDatetimeDays {
    const days = AutomationTriggerDatetimeDays.buildFrom(this);
    const start = utcTimeOfDay(this.startTime, now);
    return this.allDay ? days.convertWholeDaysToLocalZone(start) : days.convertUTCToLocalZone(start);
  }

  toJson(now = new Date()): JsonObject {
    if (this.allDay) {
      // An all-day filter starts at local midnight, which may have moved since it was last saved.
      const midnight = localTimeOfDay(0, 0, now);
      return {
        all_day: true,
        ...toWeekdayFlags(this.localDays(now).convertLocalToUTCZone(midnight)),
        start_time: convertMomentToUTCHhMmString(midnight),
      };
    }
    return omitAbsent({
      all_day: false,
      ...toWeekdayFlags(this),
      start_time: this.startTime,
      end_time: this.endTime ?? this.oneHourAfterStart(),
    });
  }

  private oneHourAfterStart(): string | undefined {
    return this.startTime && convertMomentToUTCHhMmString(utcTimeOfDay(this.startTime), { addHours: 1 });
  }
}

export function descriptionAutomationFilterDatetime(filter: AutomationFilterDatetime | undefined): string {
  if (!filter) return i18n.t("Always");
  const days = filter.localDays();
  if (filter.allDay) return stringWeekdays(days) || i18n.t("days are not selected");
  if (!filter.startTime || !filter.endTime) return "";
  return describeTimeAndDays(
    `${localHhMmString(utcTimeOfDay(filter.startTime))}~${localHhMmString(utcTimeOfDay(filter.endTime))}`,
    days,
  );
}
