import { toRangeText, withRemark } from "@/i18n";
import {
  AUTOMATION_THRESHOLD_CELSIUS_05DEGREE_PAIRS,
  AUTOMATION_THRESHOLD_CELSIUS_1DEGREE_PAIRS,
  AUTOMATION_THRESHOLD_FAHREINHEINT_PAIRS,
  AUTOMATION_THRESHOLD_HUMIDITY_MAX,
  AUTOMATION_THRESHOLD_HUMIDITY_MIN,
  AUTOMATION_THRESHOLD_ILLUMINATION_VER2_MAX,
  AUTOMATION_THRESHOLD_ILLUMINATION_VER2_MIN,
  AutomationTriggerThreshold,
} from "@/model/automationTrigger";
import { type Device, DeviceCapability, type Sensor } from "@/model/device";
import { IlluminationValueRangeAndName, nearestIndex } from "@/model/values";
import { range } from "@/ui/pickers/times";

import { idIfSameType } from "../triggerEditor";

/** An item is one row of the picker. Its value is what the cloud compares, so a temperature is always in °C. */
interface ThresholdItem {
  label: string;
  value: number;
  /** The value box shows this text. */
  readableValue: string;
}

/** These members decide which thresholds can be chosen. */
export interface Scale {
  sensor: Sensor;
  device: Device;
  isRisesAbove: boolean;
  tempUnit: string;
}

export interface ThresholdChoice extends Scale {
  index: number;
}

function temperatureItems({ device, tempUnit }: Scale): ThresholdItem[] {
  const celsius = device.capabilityIncludes(DeviceCapability.HighAccuracyTemperature)
    ? AUTOMATION_THRESHOLD_CELSIUS_05DEGREE_PAIRS
    : AUTOMATION_THRESHOLD_CELSIUS_1DEGREE_PAIRS;
  const pairs = tempUnit === "c" ? celsius : AUTOMATION_THRESHOLD_FAHREINHEINT_PAIRS;
  return pairs.map(({ label, value }) => ({
    label,
    value: Number(value),
    readableValue: label.replace("°", ""),
  }));
}

const numberItems = (numbers: number[], unit = ""): ThresholdItem[] =>
  numbers.map((value) => ({ label: `${value}${unit}`, value, readableValue: String(value) }));

/** The first generation of sensor has four levels. "Bright" offers the upper ones and "dark" the lower ones. */
function illuminationItems({ device, isRisesAbove }: Scale): ThresholdItem[] {
  if (device.capabilityIncludes(DeviceCapability.HasIlluminationSensorVer2))
    return numberItems(
      range(AUTOMATION_THRESHOLD_ILLUMINATION_VER2_MIN, AUTOMATION_THRESHOLD_ILLUMINATION_VER2_MAX, 10),
    );
  const levels = isRisesAbove
    ? IlluminationValueRangeAndName.slice(2)
    : IlluminationValueRangeAndName.slice(0, 2);
  return levels.map(({ name, range: [lowest, highest] }) => ({
    label: withRemark(name, toRangeText(lowest, highest)),
    value: isRisesAbove ? lowest : highest,
    readableValue: name,
  }));
}

const ITEMS: Record<Sensor, (scale: Scale) => ThresholdItem[]> = {
  temperature: temperatureItems,
  humidity: () =>
    numberItems(range(AUTOMATION_THRESHOLD_HUMIDITY_MIN, AUTOMATION_THRESHOLD_HUMIDITY_MAX, 1), "%"),
  illumination: illuminationItems,
};

export const thresholdItems = (scale: Scale): ThresholdItem[] => ITEMS[scale.sensor](scale);

/** A scale starts at the loaded trigger's value, or in its middle for a new trigger. */
export function startOn(scale: Scale, loaded?: AutomationTriggerThreshold): ThresholdChoice {
  const values = thresholdItems(scale).map(({ value }) => value);
  const index = loaded ? nearestIndex(values, loaded.trigger.value) : Math.floor(values.length / 2);
  return { ...scale, index };
}

/** Only the illumination has a scale for each direction. */
export const withDirection = (
  choice: ThresholdChoice,
  isRisesAbove: boolean,
  loaded?: AutomationTriggerThreshold,
): ThresholdChoice =>
  choice.sensor === "illumination"
    ? startOn({ ...choice, isRisesAbove }, loaded)
    : { ...choice, isRisesAbove };

export function toThresholdTrigger(choice: ThresholdChoice, loaded?: AutomationTriggerThreshold) {
  const type = `${choice.sensor}_${choice.isRisesAbove ? "over" : "under"}` as const;
  return new AutomationTriggerThreshold({
    id: idIfSameType(loaded, type),
    type,
    trigger: { value: thresholdItems(choice)[choice.index]?.value, device: choice.device.toJson() },
  });
}
