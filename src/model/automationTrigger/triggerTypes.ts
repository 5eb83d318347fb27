import { i18n, type TextKey } from "@/i18n";

import { isActionableAppliance } from "../appliance/applianceTypes";
import { DeviceCapability } from "../device";
import { Temperature } from "../values";

/** The types stand in the order of the menu. */
export const automationTriggerTypeList = [
  "location_enter_home",
  "location_exit_home",
  "location_enter",
  "location_exit",
  "datetime",
  "temperature_over",
  "temperature_under",
  "humidity_over",
  "humidity_under",
  "illumination_over",
  "illumination_under",
  "movement",
  "nonmovement",
  "smartmeter_instantaneous_energy_over",
  "smartmeter_instantaneous_energy_under",
  "smartmeter_instantaneous_sell_over",
  "smartmeter_instantaneous_sell_under",
  "heatstroke_alert",
] as const;
export type AutomationTriggerType = (typeof automationTriggerTypeList)[number];

interface TriggerTypeTexts {
  /** The name is the trigger's category. A type without one is never named on screen. */
  name?: TextKey;
  example?: TextKey;
  /** The example text shows these degrees, the first for Celsius and the second for Fahrenheit. */
  exampleDegrees?: [number, number];
}

const TEXTS: Record<AutomationTriggerType, TriggerTypeTexts> = {
  location_enter_home: { name: "Home Location", example: "Eg. “When first person arrives home”" },
  location_exit_home: { name: "Home Location", example: "Eg. “When last person leaves home”" },
  location_enter: { name: "Location", example: "Eg. “When I arrive home”" },
  location_exit: { name: "Location", example: "Eg. ”When I leave home”" },
  datetime: { name: "Time & Day", example: "Eg. “At 8:00 AM, weekdays”" },
  temperature_over: {
    name: "Temperature",
    example: "Eg. “If the temperature is above {{value}}”",
    exampleDegrees: [28, 86],
  },
  temperature_under: {
    name: "Temperature",
    example: "Eg. “If the temperature is below {{value}}”",
    exampleDegrees: [15, 50],
  },
  humidity_over: { name: "Humidity", example: "Eg. ”If the humidity is above 60%”" },
  humidity_under: { name: "Humidity", example: "Eg. “If the humidity is below 30%”" },
  illumination_over: { name: "Illumination", example: "Eg. ”When the room is bright”" },
  illumination_under: { name: "Illumination", example: "Eg. ”When the room is dark”" },
  movement: { name: "Motion", example: "Eg. ”When motion is detected" },
  nonmovement: { name: "Motion", example: "Eg. ”When there is no motion“" },
  smartmeter_instantaneous_energy_over: {
    name: "Electric_Buy_Power",
    example: "Eg. ”If the buying power is above 500W“",
  },
  smartmeter_instantaneous_energy_under: {
    name: "Electric_Buy_Power",
    example: "Eg. ”If the buying power is above 500W“",
  },
  smartmeter_instantaneous_sell_over: {
    name: "Electric_Sell_Power",
    example: "Eg. ”If the selling power is above 500W“",
  },
  smartmeter_instantaneous_sell_under: {
    name: "Electric_Sell_Power",
    example: "Eg. ”If the selling power is above 500W“",
  },
  heatstroke_alert: {},
};

const isTriggerType = (type: string): type is AutomationTriggerType => Object.hasOwn(TEXTS, type);

export function automationTriggerTypeName(type: string): string {
  if (!isTriggerType(type)) return type;
  const { name } = TEXTS[type];
  return name ? i18n.t(name) : "";
}

export function automationTriggerTypeExample(type: string, user: { temp_unit?: string }): string {
  if (!isTriggerType(type)) return type;
  const { example, exampleDegrees } = TEXTS[type];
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

const REQUIRED_SENSORS: Partial<Record<AutomationTriggerType, number>> = {
  temperature_over: DeviceCapability.HasTemperatureSensor,
  temperature_under: DeviceCapability.HasTemperatureSensor,
  humidity_over: DeviceCapability.HasHumiditySensor,
  humidity_under: DeviceCapability.HasHumiditySensor,
  illumination_over: DeviceCapability.HasIlluminationSensor,
  illumination_under: DeviceCapability.HasIlluminationSensor,
  nonmovement: DeviceCapability.HasMotionSensor | DeviceCapability.HasMotionSensorVer2,
  movement: DeviceCapability.HasMotionSensorVer2,
};

/** Tells whether a hub, or a home's hubs together, and the appliances make a trigger possible. */
export const isAvailableAutomationTriggerType =
  (device: { capabilityIncludes(capability: number): boolean }, appliances: readonly { type: string }[]) =>
  (type: string): boolean => {
    // The heatstroke alert is set up from its own screen.
    if (!isTriggerType(type) || type === "heatstroke_alert") return false;
    const sensors = REQUIRED_SENSORS[type];
    if (sensors !== undefined) return device.capabilityIncludes(sensors);
    return type.startsWith("smartmeter_")
      ? appliances.some((appliance) => appliance.type === "EL_SMART_METER")
      : appliances.some((appliance) => isActionableAppliance(appliance.type));
  };
