/*
 * Turns a trigger's JSON into an instance of the class that models it. The type field is checked
 * against a table of classes first, and the matching constructor then receives the whole object.
 * The union of possible results is derived from that same table, so the two cannot drift apart.
 */
import { type JsonValue, toObject } from "../json";
import { AutomationTriggerDatetime } from "./datetimeTrigger";
import { AutomationTriggerInstantaneousEnergy } from "./energyTriggers";
import { AutomationTriggerHomeLocation, AutomationTriggerLocation } from "./locationTriggers";
import {
  AutomationTriggerHeatstrokeAlert,
  AutomationTriggerMovement,
  AutomationTriggerNonmovement,
  AutomationTriggerThreshold,
} from "./sensorTriggers";
import type { AutomationTriggerType } from "./triggerTypes";

/**
 * Using satisfies makes the compiler demand an entry for each trigger type, yet keeps the exact
 * classes, which the union below needs. A plain Record annotation would reduce them all to
 * unknown.
 */
const CLASSES = {
  location_enter_home: AutomationTriggerHomeLocation,
  location_exit_home: AutomationTriggerHomeLocation,
  location_enter: AutomationTriggerLocation,
  location_exit: AutomationTriggerLocation,
  datetime: AutomationTriggerDatetime,
  temperature_over: AutomationTriggerThreshold,
  temperature_under: AutomationTriggerThreshold,
  humidity_over: AutomationTriggerThreshold,
  humidity_under: AutomationTriggerThreshold,
  illumination_over: AutomationTriggerThreshold,
  illumination_under: AutomationTriggerThreshold,
  movement: AutomationTriggerMovement,
  nonmovement: AutomationTriggerNonmovement,
  smartmeter_instantaneous_energy_over: AutomationTriggerInstantaneousEnergy,
  smartmeter_instantaneous_energy_under: AutomationTriggerInstantaneousEnergy,
  smartmeter_instantaneous_sell_over: AutomationTriggerInstantaneousEnergy,
  smartmeter_instantaneous_sell_under: AutomationTriggerInstantaneousEnergy,
  heatstroke_alert: AutomationTriggerHeatstrokeAlert,
} satisfies Record<AutomationTriggerType, unknown>;

/** A trigger's `type` tells which class it is. */
export type AutomationTrigger = InstanceType<(typeof CLASSES)[keyof typeof CLASSES]>;

/**
 * Object.hasOwn ignores inherited keys, so a type of "toString" is not taken for a known one.
 */
const isKnown = (type: unknown): type is keyof typeof CLASSES =>
  typeof type === "string" && Object.hasOwn(CLASSES, type);

export function toAutomationTrigger(value: JsonValue): AutomationTrigger {
  const json = toObject(value, "trigger");
  // An unknown type throws here, so a caller that converts a list must expect one such entry to
  // stop it.
  if (!isKnown(json.type)) throw new Error("not support trigger");
  return new CLASSES[json.type](json);
}
