/*
 * Models a trigger that fires at a time of day on chosen weekdays, and words it for the screen.
 * The payload holds the time and the weekday flags as stored, both in UTC, and toJson() writes
 * them in that same form. Conversion to local time happens only in name(), so the stored values
 * are not touched by it.
 */
import { i18n } from "@/i18n";

import { type JsonObject, type JsonOf, toText } from "../json";
import { AutomationTriggerBase } from "./AutomationTriggerBase";
import { localHhMmString, utcTimeOfDay } from "./timeOfDay";
import { AutomationTriggerDatetimeDays, stringWeekdays, toWeekdayFlags, type WeekdayFlags } from "./weekdays";

/** Gives a text such as "08:00, Weekdays", or the time with a hint that no day is chosen. */
export const describeTimeAndDays = (time: string, days: WeekdayFlags): string => {
  const words = stringWeekdays(days);
  return words
    ? i18n.t("{{time}}, {{days}}", { time, days: words })
    : i18n.t("{{time}} (days are not selected)", { time });
};

class AutomationTriggerDatetimePayload implements WeekdayFlags {
  readonly sunday!: boolean;
  readonly monday!: boolean;
  readonly tuesday!: boolean;
  readonly wednesday!: boolean;
  readonly thursday!: boolean;
  readonly friday!: boolean;
  readonly saturday!: boolean;
  /** The time is "HH:mm" in UTC. */
  readonly fireTime: string;

  constructor(json: JsonObject) {
    // This fills the seven flags declared above with "!". A flag is true only when the JSON holds
    // exactly true.
    Object.assign(this, toWeekdayFlags(json));
    this.fireTime = toText(json.fire_time) ?? "";
  }

  toJson(): JsonOf<AutomationTriggerDatetimePayload> {
    return { ...toWeekdayFlags(this), fire_time: this.fireTime };
  }
}

export class AutomationTriggerDatetime extends AutomationTriggerBase<
  "datetime",
  AutomationTriggerDatetimePayload
> {
  constructor(json: JsonObject) {
    super(json, AutomationTriggerDatetimePayload);
  }

  name(): string {
    const time = utcTimeOfDay(this.trigger.fireTime);
    // Days and time must shift by the same instant. At UTC+9 a stored "23:00" on Sunday reads
    // 08:00 on Monday.
    const days = AutomationTriggerDatetimeDays.buildFrom(this.trigger).convertUTCToLocalZone(time);
    return describeTimeAndDays(localHhMmString(time), days);
  }
}
