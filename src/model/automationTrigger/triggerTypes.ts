import { i18n, type TextKey } from "@/i18n";

import { isActionableAppliance } from "../appliance/applianceTypes";
import { DeviceCapability, type Sensor } from "../device";
import { Temperature } from "../values";
import type { EnergyTriggerType } from "./energyTriggers";

export type ThresholdTriggerType = `${Sensor}_${"over" | "under"}`;

/** A new type of trigger starts here, and the compiler then names every table that lacks it. */
export type AutomationTriggerType =
  | "location_enter_home"
  | "location_exit_home"
  | "location_enter"
  | "location_exit"
  | "datetime"
  | ThresholdTriggerType
  | "movement"
  | "nonmovement"
  | EnergyTriggerType
  | "heatstroke_alert";

type Appliances = readonly { type: string }[];
/** This is one hub, or a home's hubs together. */
type Hub = { capabilityIncludes(capability: number): boolean };

interface TriggerTypeRules {
  /** The name is the trigger's category. A type without one is never named on screen. */
  name: TextKey | undefined;
  example: TextKey | undefined;
  /** The example text shows these degrees, the first for Celsius and the second for Fahrenheit. */
  exampleDegrees?: [number, number];
  isAvailable: (hub: Hub, appliances: Appliances) => boolean;
  /** The cloud waits this long before it lets the trigger fire again. */
  pause: { interval: number; unit: TextKey } | undefined;
}

const isAnyActionable = (_hub: Hub, appliances: Appliances) =>
  appliances.some(({ type }) => isActionableAppliance(type));
const hasSmartMeter = (_hub: Hub, appliances: Appliances) =>
  appliances.some(({ type }) => type === "EL_SMART_METER");
const hasSensor = (capability: number) => (hub: Hub) => hub.capabilityIncludes(capability);

const TEN_SECONDS = { interval: 10, unit: "seconds" } as const;
const ONE_MINUTE = { interval: 1, unit: "minute" } as const;
const HALF_AN_HOUR = { interval: 30, unit: "minutes" } as const;

/** The types stand in the order of the menu. */
const RULES: Record<AutomationTriggerType, TriggerTypeRules> = {
  location_enter_home: {
    name: "Home Location",
    example: "Eg. “When first person arrives home”",
    isAvailable: isAnyActionable,
    pause: ONE_MINUTE,
  },
  location_exit_home: {
    name: "Home Location",
    example: "Eg. “When last person leaves home”",
    isAvailable: isAnyActionable,
    pause: ONE_MINUTE,
  },
  location_enter: {
    name: "Location",
    example: "Eg. “When I arrive home”",
    isAvailable: isAnyActionable,
    pause: ONE_MINUTE,
  },
  location_exit: {
    name: "Location",
    example: "Eg. ”When I leave home”",
    isAvailable: isAnyActionable,
    pause: ONE_MINUTE,
  },
  datetime: {
    name: "Time & Day",
    example: "Eg. “At 8:00 AM, weekdays”",
    isAvailable: isAnyActionable,
    pause: undefined,
  },
  temperature_over: {
    name: "Temperature",
    example: "Eg. “If the temperature is above {{value}}”",
    exampleDegrees: [28, 86],
    isAvailable: hasSensor(DeviceCapability.HasTemperatureSensor),
    pause: TEN_SECONDS,
  },
  temperature_under: {
    name: "Temperature",
    example: "Eg. “If the temperature is below {{value}}”",
    exampleDegrees: [15, 50],
    isAvailable: hasSensor(DeviceCapability.HasTemperatureSensor),
    pause: TEN_SECONDS,
  },
  humidity_over: {
    name: "Humidity",
    example: "Eg. ”If the humidity is above 60%”",
    isAvailable: hasSensor(DeviceCapability.HasHumiditySensor),
    pause: TEN_SECONDS,
  },
  humidity_under: {
    name: "Humidity",
    example: "Eg. “If the humidity is below 30%”",
    isAvailable: hasSensor(DeviceCapability.HasHumiditySensor),
    pause: TEN_SECONDS,
  },
  illumination_over: {
    name: "Illumination",
    example: "Eg. ”When the room is bright”",
    isAvailable: hasSensor(DeviceCapability.HasIlluminationSensor),
    pause: TEN_SECONDS,
  },
  illumination_under: {
    name: "Illumination",
    example: "Eg. ”When the room is dark”",
    isAvailable: hasSensor(DeviceCapability.HasIlluminationSensor),
    pause: TEN_SECONDS,
  },
  movement: {
    name: "Motion",
    example: "Eg. ”When motion is detected",
    isAvailable: hasSensor(DeviceCapability.HasMotionSensorVer2),
    pause: TEN_SECONDS,
  },
  nonmovement: {
    name: "Motion",
    example: "Eg. ”When there is no motion“",
    isAvailable: hasSensor(DeviceCapability.HasMotionSensor | DeviceCapability.HasMotionSensorVer2),
    pause: undefined,
  },
  smartmeter_instantaneous_energy_over: {
    name: "Electric_Buy_Power",
    example: "Eg. ”If the buying power is above 500W“",
    isAvailable: hasSmartMeter,
    pause: HALF_AN_HOUR,
  },
  smartmeter_instantaneous_energy_under: {
    name: "Electric_Buy_Power",
    example: "Eg. ”If the buying power is above 500W“",
    isAvailable: hasSmartMeter,
    pause: HALF_AN_HOUR,
  },
  smartmeter_instantaneous_sell_over: {
    name: "Electric_Sell_Power",
    example: "Eg. ”If the selling power is above 500W“",
    isAvailable: hasSmartMeter,
    pause: HALF_AN_HOUR,
  },
  smartmeter_instantaneous_sell_under: {
    name: "Electric_Sell_Power",
    example: "Eg. ”If the selling power is above 500W“",
    isAvailable: hasSmartMeter,
    pause: HALF_AN_HOUR,
  },
  // The heatstroke alert is set up from its own screen.
  heatstroke_alert: {
    name: undefined,
    example: undefined,
    isAvailable: () => false,
    pause: undefined,
  },
};

export const automationTriggerTypeList = Object.keys(RULES) as AutomationTriggerType[];

const isTriggerType = (type: string): type is AutomationTriggerType => Object.hasOwn(RULES, type);

export function automationTriggerTypeName(type: string): string {
  if (!isTriggerType(type)) return type;
  const { name } = RULES[type];
  return name ? i18n.t(name) : "";
}

export function automationTriggerTypeExample(type: string, user: { temp_unit?: string }): string {
  if (!isTriggerType(type)) return type;
  const { example, exampleDegrees } = RULES[type];
  if (!example) return "";
  if (!exampleDegrees) return i18n.t(example);
  const [celsius, fahrenheit] = exampleDegrees;
  const value = user.temp_unit === "c" ? new Temperature(celsius, "c") : new Temperature(fahrenheit, "f");
  return i18n.t(example, { value: value.stringWithUnit(0) });
}

const GEOFENCE_NAMES = new Map<string, TextKey>([
  ["location_exit", "Leaving"],
  ["location_enter", "Arriving"],
  ["location_enter_home", "When first person arrives home"],
  ["location_exit_home", "When last person leaves home"],
]);

export function geofenceTriggerTypeName(type: string): string {
  const name = GEOFENCE_NAMES.get(type);
  return name ? i18n.t(name) : type;
}

/** A solo trigger fires when chosen people arrive at or leave a place that the automation defines. */
export const isSoloLocationTriggerType = (type: string): boolean =>
  type === "location_enter" || type === "location_exit";

/** A home trigger fires when the first person comes home or the last one leaves. */
export const isHomeLocationTriggerType = (type: string): boolean =>
  type === "location_enter_home" || type === "location_exit_home";

export const isGeofenceTriggerType = (type: string): boolean =>
  isSoloLocationTriggerType(type) || isHomeLocationTriggerType(type);

export const isGeofenceTrigger = (trigger: { type: string }): boolean => isGeofenceTriggerType(trigger.type);

export const supportAutomationFilterDatetime = (type: string): boolean => type !== "datetime";

/** With these triggers an automation may have no actions and only send a notification. */
export const allowEmptyActionAutomationTriggerType = (type: string): boolean =>
  isTriggerType(type) && type !== "datetime" && !isGeofenceTriggerType(type);

/** Tells whether a hub, or a home's hubs together, and the appliances make a trigger possible. */
export const isAvailableAutomationTriggerType =
  (hub: Hub, appliances: Appliances) =>
  (type: string): boolean =>
    isTriggerType(type) && RULES[type].isAvailable(hub, appliances);

export const automationTriggerPause = (type: AutomationTriggerType) => RULES[type].pause;
