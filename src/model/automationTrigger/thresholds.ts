import { Temperature } from "../values";

const AUTOMATION_THRESHOLD_CELSIUS_TEMP_MIN = 0;
const AUTOMATION_THRESHOLD_CELSIUS_TEMP_MAX = 40;
export const AUTOMATION_THRESHOLD_HUMIDITY_MIN = 30;
export const AUTOMATION_THRESHOLD_HUMIDITY_MAX = 70;
export const AUTOMATION_THRESHOLD_ILLUMINATION_VER2_MIN = 10;
export const AUTOMATION_THRESHOLD_ILLUMINATION_VER2_MAX = 190;

/**
 * A picker offers these pairs. The value is a number in °C written as a string, whatever the label's unit.
 */
interface ThresholdPair {
  readonly label: string;
  readonly value: string;
}

/** Makes one pair for each step between the coldest and the warmest threshold. */
function toPairs(
  unit: "c" | "f",
  step: number,
  decimals: { label: number; value: number },
): readonly ThresholdPair[] {
  const lowest = new Temperature(AUTOMATION_THRESHOLD_CELSIUS_TEMP_MIN, "c").to(unit).v;
  const highest = new Temperature(AUTOMATION_THRESHOLD_CELSIUS_TEMP_MAX, "c").to(unit).v;
  return Array.from({ length: (highest - lowest) / step + 1 }, (_, index) => {
    const temperature = new Temperature(lowest + index * step, unit);
    return {
      label: temperature.stringWithUnit(decimals.label),
      value: temperature.to("c").string(decimals.value),
    };
  });
}

export const AUTOMATION_THRESHOLD_CELSIUS_1DEGREE_PAIRS = toPairs("c", 1, { label: 0, value: 0 });
export const AUTOMATION_THRESHOLD_CELSIUS_05DEGREE_PAIRS = toPairs("c", 0.5, { label: 1, value: 1 });
export const AUTOMATION_THRESHOLD_FAHREINHEINT_PAIRS = toPairs("f", 1, { label: 0, value: 1 });

const fahrenheitLabels = new Map(
  AUTOMATION_THRESHOLD_FAHREINHEINT_PAIRS.map(({ label, value }) => [Number(value), label]),
);

/** A stored threshold is always in °C, and this formats it in the user's unit. */
export function automationTriggerThresholdTempValue(value: number, tempUnit?: string): string {
  const temperature = new Temperature(value, "c");
  // 0.6 °C was picked as 33 °F and must read so again, not as 33.1.
  if (tempUnit === "f") return fahrenheitLabels.get(value) ?? temperature.to("f").stringWithUnit(1);
  return temperature.stringWithUnit(Number.isInteger(value) ? 0 : 1);
}

const toHundreds = (length: number) => Math.round(length / 100) * 100;

/** Formats a geofence's radius, rounded, in the user's unit. A missing radius gives the empty string. */
export function roundTriggerLocationRadius(radius: number | undefined, distanceUnit?: string): string {
  if (radius == null) return "";
  if (distanceUnit !== "imperial") return `${toHundreds(Math.max(50, radius))}m`;
  const feet = radius * 3.2808;
  if (feet < 1000) return `${toHundreds(Math.max(100, feet))}ft`;
  return `${Math.round(radius * 0.00062137 * 100) / 100}mi`;
}
