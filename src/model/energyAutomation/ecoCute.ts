import { ApplianceCoreBase } from "../appliance";
import {
  copyOf,
  isObject,
  type JsonObject,
  type JsonOf,
  omitAbsent,
  toBoolean,
  toNumber,
  toObject,
  toText,
} from "../json";
import { type Changes, withChanges } from "../values/withChanges";

export const EcoCuteShiftAggressiveness = { Conservative: 0, Aggressive: 1 } as const;
export type EcoCuteShiftAggressiveness =
  (typeof EcoCuteShiftAggressiveness)[keyof typeof EcoCuteShiftAggressiveness];

/** Charts draw one boiling window as this many hours. */
export const DefaultEcoCuteWorkingHours = 4;

/** These settings say when surplus power starts the boiling, and what stops it. */
export interface EcoCuteHalfShift {
  /** The time is "HH:mm" in UTC. */
  invokeStartTime?: string;
  invokeEndTime?: string;
  /** The threshold is the power being sold, in watts. */
  invokeThreshold?: { value?: number };
  abortThreshold?: { type?: "buy" | "sell" | "battery_discharge" | "evps_discharge"; value?: number };
}

const toHalfShift = (json: JsonObject): EcoCuteHalfShift => ({
  invokeStartTime: toText(json.invoke_start_time),
  invokeEndTime: toText(json.invoke_end_time),
  invokeThreshold: isObject(json.invoke_threshold) ? json.invoke_threshold : undefined,
  abortThreshold: isObject(json.abort_threshold) ? json.abort_threshold : undefined,
});

const halfShiftToJson = (halfShift: EcoCuteHalfShift): JsonOf<EcoCuteHalfShift> =>
  omitAbsent({
    invoke_start_time: halfShift.invokeStartTime,
    invoke_end_time: halfShift.invokeEndTime,
    invoke_threshold: copyOf(halfShift.invokeThreshold),
    abort_threshold: copyOf(halfShift.abortThreshold),
  });

/** This automation makes a heat pump boil its water in the daytime. */
export class AutomationEcoCute {
  readonly isActive?: boolean;
  readonly shiftAggressiveness?: EcoCuteShiftAggressiveness;
  /** This water level is kept in reserve for the morning. */
  readonly morningUse?: number;
  /** Daytime boiling stops at this water level. */
  readonly maxWater?: number;
  readonly halfShiftEnabled?: boolean;
  readonly halfShift?: EcoCuteHalfShift;
  readonly seasonalEnergyUse?: { summer?: number; winter?: number };
  /** The time is "HH:mm" in UTC. */
  readonly noonBoilStartTime?: string;
  readonly nightBoilStartTime?: string;
  readonly notification?: "always" | "never";

  constructor(json: JsonObject) {
    this.isActive = toBoolean(json.is_active);
    this.shiftAggressiveness = toNumber(json.shift_aggressiveness) as EcoCuteShiftAggressiveness | undefined;
    this.morningUse = toNumber(json.morning_use);
    this.maxWater = toNumber(json.max_water);
    this.halfShiftEnabled = toBoolean(json.half_shift_enabled);
    this.halfShift = isObject(json.half_shift) ? toHalfShift(json.half_shift) : undefined;
    this.seasonalEnergyUse = isObject(json.seasonal_energy_use) ? json.seasonal_energy_use : undefined;
    this.noonBoilStartTime = toText(json.noon_boil_start_time);
    this.nightBoilStartTime = toText(json.night_boil_start_time);
    this.notification = toText(json.notification) as "always" | "never" | undefined;
  }

  with(changes: Changes<AutomationEcoCute>): AutomationEcoCute {
    return withChanges<AutomationEcoCute>(this, changes);
  }

  toJson(): JsonOf<AutomationEcoCute> {
    return omitAbsent({
      is_active: this.isActive,
      shift_aggressiveness: this.shiftAggressiveness,
      morning_use: this.morningUse,
      max_water: this.maxWater,
      half_shift_enabled: this.halfShiftEnabled,
      half_shift: this.halfShift && halfShiftToJson(this.halfShift),
      seasonal_energy_use: copyOf(this.seasonalEnergyUse),
      noon_boil_start_time: this.noonBoilStartTime,
      night_boil_start_time: this.nightBoilStartTime,
      notification: this.notification,
    });
  }
}

/** This holds the cloud's plan, and whether it can still be changed. */
interface EcoCutePlan {
  /** Any value but "today" means tomorrow. */
  day?: string;
  canChange?: boolean;
  cannotChangeReason?: string;
  /** The whole day's boiling moves to the daytime. */
  fullShift?: boolean;
  /** The value is in watts. */
  energyUse?: number;
}

const toPlan = (json: JsonObject): EcoCutePlan => ({
  day: toText(json.day),
  canChange: toBoolean(json.can_change),
  cannotChangeReason: toText(json.cannot_change_reason),
  fullShift: toBoolean(json.full_shift),
  energyUse: toNumber(json.energy_use),
});

const planToJson = (plan: EcoCutePlan): JsonOf<EcoCutePlan> =>
  omitAbsent({
    day: plan.day,
    can_change: plan.canChange,
    cannot_change_reason: plan.cannotChangeReason,
    full_shift: plan.fullShift,
    energy_use: plan.energyUse,
  });

export class AutomationEnergyEcoCute {
  /** This is true once the user has saved the automation. */
  readonly isSaved?: boolean;
  readonly appliance: ApplianceCoreBase;
  readonly home?: string;
  readonly params: AutomationEcoCute;
  readonly plan: EcoCutePlan;

  constructor(json: JsonObject) {
    this.isSaved = toBoolean(json.is_saved);
    this.appliance = new ApplianceCoreBase(json.appliance);
    this.home = toText(json.home);
    this.params = new AutomationEcoCute(toObject(json.params, "params"));
    this.plan = toPlan(toObject(json.plan, "plan"));
  }

  with(changes: Changes<AutomationEnergyEcoCute>): AutomationEnergyEcoCute {
    return withChanges<AutomationEnergyEcoCute>(this, changes);
  }

  toJson(): JsonOf<AutomationEnergyEcoCute> {
    return omitAbsent({
      is_saved: this.isSaved,
      appliance: this.appliance.toJson(),
      home: this.home,
      params: this.params.toJson(),
      plan: planToJson(this.plan),
    });
  }
}
