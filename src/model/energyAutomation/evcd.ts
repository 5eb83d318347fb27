/*
 * Holds one appliance with two schedules of the same shape, for charging and for discharging, and
 * converts them from JSON and back. Reading and writing pass the weekdays through the same filter,
 * so an absent day stays absent while a day given as false is kept. Both schedules are required,
 * but the fields within them may be missing.
 */
import { ApplianceCoreBase } from "../appliance";
import { toWeekdayFlags, type WeekdayFlags } from "../automationTrigger";
import { type JsonObject, type JsonOf, omitAbsent, toBoolean, toObject, toText } from "../json";
import { type Changes, withChanges } from "../values/withChanges";

/** A weekday that the cloud has left out stays out. */
const givenWeekdays = (source: { [Day in keyof WeekdayFlags]?: unknown }): Partial<WeekdayFlags> =>
  Object.fromEntries(
    Object.entries(toWeekdayFlags(source)).filter(([day]) => source[day as keyof WeekdayFlags] != null),
  );

/**
 * The weekday fields have the same names as the JSON keys, so an instance can itself be the source
 * for `givenWeekdays` when it is written.
 */
export class AutomationEnergyEVCDChargingDischarging implements Partial<WeekdayFlags> {
  readonly isActive?: boolean;
  /** The time is "HH:mm" in UTC. */
  readonly invokeStartTime?: string;
  readonly invokeEndTime?: string;
  readonly notification?: "always" | "never";
  /**
   * The constructor doesn't assign these seven fields by name; they are filled together from the
   * filtered weekdays.
   */
  readonly sunday?: boolean;
  readonly monday?: boolean;
  readonly tuesday?: boolean;
  readonly wednesday?: boolean;
  readonly thursday?: boolean;
  readonly friday?: boolean;
  readonly saturday?: boolean;

  constructor(json: JsonObject) {
    this.isActive = toBoolean(json.is_active);
    this.invokeStartTime = toText(json.invoke_start_time);
    this.invokeEndTime = toText(json.invoke_end_time);
    this.notification = toText(json.notification) as "always" | "never" | undefined;
    // From `{ monday: false }` this sets Monday to false and leaves the other six days undefined.
    Object.assign(this, givenWeekdays(json));
  }

  with(changes: Changes<AutomationEnergyEVCDChargingDischarging>): AutomationEnergyEVCDChargingDischarging {
    return withChanges<AutomationEnergyEVCDChargingDischarging>(this, changes);
  }

  toJson(): JsonOf<AutomationEnergyEVCDChargingDischarging, keyof WeekdayFlags> {
    return omitAbsent({
      is_active: this.isActive,
      invoke_start_time: this.invokeStartTime,
      invoke_end_time: this.invokeEndTime,
      notification: this.notification,
      ...givenWeekdays(this),
    });
  }
}

export class AutomationEnergyEVCD {
  readonly appliance: ApplianceCoreBase;
  readonly home?: string;
  readonly charging: AutomationEnergyEVCDChargingDischarging;
  readonly discharging: AutomationEnergyEVCDChargingDischarging;

  constructor(json: JsonObject) {
    this.appliance = new ApplianceCoreBase(json.appliance);
    this.home = toText(json.home);
    // The second argument names the part in the error, so an entry without this schedule fails
    // with a message that contains "charging".
    this.charging = new AutomationEnergyEVCDChargingDischarging(toObject(json.charging, "charging"));
    this.discharging = new AutomationEnergyEVCDChargingDischarging(toObject(json.discharging, "discharging"));
  }

  with(changes: Changes<AutomationEnergyEVCD>): AutomationEnergyEVCD {
    return withChanges<AutomationEnergyEVCD>(this, changes);
  }

  toJson(): JsonOf<AutomationEnergyEVCD> {
    return omitAbsent({
      appliance: this.appliance.toJson(),
      home: this.home,
      charging: this.charging.toJson(),
      discharging: this.discharging.toJson(),
    });
  }
}
