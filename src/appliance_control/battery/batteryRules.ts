import { IconName } from "@/model/iconNames";
import { type JsonValue, toText } from "@/model/json";

import { type EchonetAppliance, labelsOf, toQuantity } from "../echonet/properties";

const MODE_ICONS = new Map<JsonValue | undefined, IconName>([
  ["rapid_charging", IconName.BatteryQuickCharge],
  ["charging", IconName.BatteryCharge],
  ["discharging", IconName.BatteryDischarge],
  ["standby", IconName.BatteryStandby],
  ["test", IconName.BatteryTest],
  ["automatic", IconName.BatteryAuto],
  ["restart", IconName.BatteryRestart],
  ["effective_capacity_recalculation_processing", IconName.BatteryRecalculation],
  ["other", IconName.Batteryother],
]);

export const operationModeSettingButton = (mode: JsonValue | undefined): IconName =>
  MODE_ICONS.get(mode) ?? IconName.BatteryCharge;

/** Turns a capacity in Wh and a level in percent into kWh with one decimal, or a dash while either is unknown. */
export function storedEnergy(capacity: JsonValue | undefined, level: JsonValue | undefined): string {
  const [wattHours, percent] = [toQuantity(capacity), toQuantity(level)];
  return wattHours === undefined || percent === undefined
    ? "-"
    : ((wattHours / 1000) * (percent / 100)).toFixed(1);
}

/** Lists the modes that the battery accepts, in its own order. A mode without a label is left out. */
export function offeredModes(battery: EchonetAppliance): { value: string; label: string }[] {
  const labels = labelsOf(battery, "operation_mode_setting");
  return (battery.echonetlite.set_properties?.operation_mode_setting?.enum ?? []).flatMap((accepted) => {
    const value = toText(accepted) ?? "";
    const label = labels[value]?.label;
    return label ? [{ value, label }] : [];
  });
}

/** The slice runs clockwise from twelve o'clock. An SVG arc can't close on itself, so 100 % needs a circle. */
export function pieSlice(radius: number, percent: number): string {
  const angle = Math.PI / 2 - (2 * Math.PI * percent) / 100;
  const end = [radius + radius * Math.cos(angle), radius - radius * Math.sin(angle)];
  return `M${radius},${radius} L${radius},0 A${radius},${radius} 0 ${percent <= 50 ? 0 : 1},1 ${end.join()}`;
}
