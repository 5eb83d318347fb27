/*
 * Models the triggers that a hub's sensors fire: a reading crossing a threshold, motion or its
 * absence, and the heatstroke alert. Each trigger class hands its payload class to the shared
 * base, and name() then reads the parsed payload through this.trigger. Payloads hold full Device
 * objects, because the wording depends on what the hub's sensor can do. Values stay in their
 * stored units, and conversion happens only when a name is built.
 */
import { i18n, type TextKey } from "@/i18n";

import { Device, DeviceCapability, type Sensor } from "../device";
import { type JsonObject, type JsonOf, omitAbsent, toNumber, toObject, toRequiredList } from "../json";
import { illuminationValue } from "../values";
import { AutomationTriggerBase, type TriggerUser } from "./AutomationTriggerBase";
import { automationTriggerThresholdTempValue } from "./thresholds";
import { automationTriggerTypeName, type ThresholdTriggerType } from "./triggerTypes";

/**
 * Every payload here builds its hub through this helper, so name() can ask for capabilities and
 * toJson() can delegate to Device.
 */
const toDevice = (value: unknown) => new Device(toObject(value, "device"));

class AutomationTriggerThresholdPayload {
  /** The value is in °C whatever the user's unit, in percent, or a level of the illumination sensor. */
  readonly value: number;
  readonly device: Device;

  constructor(json: JsonObject) {
    this.value = toNumber(json.value) ?? 0;
    this.device = toDevice(json.device);
  }

  toJson(): JsonOf<AutomationTriggerThresholdPayload> {
    return { value: this.value, device: this.device.toJson() };
  }
}

interface Threshold {
  sensor: Sensor;
  /**
   * True for the "over" types and false for the "under" types; name() does not need it, since each
   * text already states the direction.
   */
  isRisesAbove: boolean;
  name: TextKey;
}

/**
 * The Record type makes the compiler demand an entry for each sensor and direction.
 */
export const THRESHOLDS: Record<ThresholdTriggerType, Threshold> = {
  temperature_over: {
    sensor: "temperature",
    isRisesAbove: true,
    name: "Temperature higher than {{value}}",
  },
  temperature_under: {
    sensor: "temperature",
    isRisesAbove: false,
    name: "Temperature lower than {{value}}",
  },
  humidity_over: { sensor: "humidity", isRisesAbove: true, name: "Humidity higher than {{value}}%" },
  humidity_under: { sensor: "humidity", isRisesAbove: false, name: "Humidity lower than {{value}}%" },
  illumination_over: {
    sensor: "illumination",
    isRisesAbove: true,
    name: "Illumination higher than {{value}}",
  },
  illumination_under: {
    sensor: "illumination",
    isRisesAbove: false,
    name: "Illumination lower than {{value}}",
  },
};

export class AutomationTriggerThreshold extends AutomationTriggerBase<
  ThresholdTriggerType,
  AutomationTriggerThresholdPayload
> {
  constructor(json: JsonObject) {
    super(json, AutomationTriggerThresholdPayload);
  }

  name(user: TriggerUser): string {
    const { value, device } = this.trigger;
    const { sensor, name } = THRESHOLDS[this.type];
    // A hub without the second version of the illumination sensor stores a level, not a measured
    // number.
    const hasLevels = !device.capabilityIncludes(DeviceCapability.HasIlluminationSensorVer2);
    // This must return before the general text below, which would print the bare level as if it
    // were a reading.
    if (sensor === "illumination" && hasLevels) return illuminationValue(value).triggerName;
    // The temperature text has no unit of its own, because the formatted value brings it: a stored
    // 0.6 reads as 33 °F for a Fahrenheit user. Humidity goes in as a plain number, and its text
    // adds the percent sign.
    return i18n.t(name, {
      value: sensor === "temperature" ? automationTriggerThresholdTempValue(value, user.temp_unit) : value,
    });
  }
}

abstract class MotionPayload {
  readonly device: Device;
  /** The duration is in seconds. */
  readonly duration?: number;

  constructor(json: JsonObject) {
    this.device = toDevice(json.device);
    // The duration may be absent, and toJson() then leaves it out instead of writing a default.
    this.duration = toNumber(json.duration);
  }

  toJson(): JsonOf<MotionPayload> {
    return omitAbsent({ device: this.device.toJson(), duration: this.duration });
  }
}

/** The duration passes without motion before the trigger fires; older sensors have a fixed one. */
class AutomationTriggerNonmovementPayload extends MotionPayload {}

/** After a motion, further motions don't fire the trigger until the duration has passed. */
class AutomationTriggerMovementPayload extends MotionPayload {}

export class AutomationTriggerNonmovement extends AutomationTriggerBase<
  "nonmovement",
  AutomationTriggerNonmovementPayload
> {
  constructor(json: JsonObject) {
    super(json, AutomationTriggerNonmovementPayload);
  }

  name(): string {
    const { device, duration } = this.trigger;
    // Without a duration, or on a hub whose motion sensor is not the second version, no time can
    // be stated, so the general name of the category is used.
    if (duration === undefined || !device.capabilityIncludes(DeviceCapability.HasMotionSensorVer2)) {
      return automationTriggerTypeName(this.type);
    }
    // Anything up to 60 seconds reads as one minute, so the division below never yields 0.
    if (duration <= 60) return i18n.t("No motion detected while 1 minute");
    if (duration < 3600) {
      // Rounding goes down to whole minutes: 150 seconds gives 2 and 1800 gives 30.
      return i18n.t("No motion detected while {{minute}} minutes", { minute: Math.floor(duration / 60) });
    }
    // Exactly one hour has its own singular text. Longer times round down to whole hours, so 9000
    // seconds gives 2.
    if (duration === 3600) return i18n.t("No motion detected while 1 hour");
    return i18n.t("No motion detected while {{hour}} hours", { hour: Math.floor(duration / 3600) });
  }
}

export class AutomationTriggerMovement extends AutomationTriggerBase<
  "movement",
  AutomationTriggerMovementPayload
> {
  constructor(json: JsonObject) {
    super(json, AutomationTriggerMovementPayload);
  }

  name(): string {
    // The duration is not mentioned, as it only spaces out repeated firing.
    return i18n.t("When a motion is detected");
  }
}

interface HeatstrokeAlertDevice {
  device: Device;
  /** Each hub's alert is switched on and off separately. */
  is_active: boolean;
  /**
   * The level is passed through as received, without a check of its type.
   */
  level?: string;
}

class AutomationTriggerHeatstrokeAlertPayload {
  readonly devices: HeatstrokeAlertDevice[];

  constructor(json: JsonObject) {
    this.devices = toRequiredList(json.devices, "devices").map((item) => {
      const { device, is_active, level } = toObject(item);
      // Only an exact true counts as active, so a missing flag reads as off.
      return { device: toDevice(device), is_active: is_active === true, level: level as string | undefined };
    });
  }

  toJson(): JsonOf<AutomationTriggerHeatstrokeAlertPayload> {
    // The device key must follow the spread, because it replaces the Device object copied by the
    // spread with its JSON form.
    return { devices: this.devices.map((item) => omitAbsent({ ...item, device: item.device.toJson() })) };
  }
}

export class AutomationTriggerHeatstrokeAlert extends AutomationTriggerBase<
  "heatstroke_alert",
  AutomationTriggerHeatstrokeAlertPayload
> {
  constructor(json: JsonObject) {
    super(json, AutomationTriggerHeatstrokeAlertPayload);
  }

  /** The name lists no hubs, since the trigger's own screen does. */
  name(): string {
    return "";
  }
}
