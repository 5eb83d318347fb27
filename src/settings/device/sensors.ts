/*
 * Supplies the offset rows for a picker and the texts for a device's newest sensor readings. The
 * offset lists are symmetric around zero, and `nearestOffsetIndex` finds the row at which to open
 * them. The describing functions turn an absent reading into a placeholder or leave it to the
 * formatter.
 */
import { withRemark } from "@/i18n";
import { type Device, DeviceCapability } from "@/model/device";
import {
  formatIlluminationVer2,
  illuminationValue,
  nearestIndex,
  Temperature,
  type TemperatureUnit,
} from "@/model/values";

export interface Offset {
  label: string;
  value: number;
}

/** Lists the whole numbers from -`last` to `last`. */
const around = (last: number): number[] => Array.from({ length: 2 * last + 1 }, (_, index) => index - last);

/**
 * The rows are counted in whole tenths and divided once, so no rounding error builds up from row
 * to row. Celsius runs from -50 to 50 tenths, which is 101 rows from -5.0 to 5.0; Fahrenheit ends
 * at 3.0.
 */
export const temperatureOffsets = (unit: TemperatureUnit): Offset[] =>
  around(unit === "c" ? 50 : 30).map((tenths) => ({
    label: new Temperature(tenths / 10, unit, "relative").stringWithUnit(1),
    value: tenths / 10,
  }));

/**
 * The steps -4 to 4 give nine rows, from -20% to 20% in fives.
 */
export const HUMIDITY_OFFSETS: Offset[] = around(4).map((step) => ({
  label: `${5 * step}%`,
  value: 5 * step,
}));

/** The cloud may hold an offset that lies between the picker's rows, or beyond them. */
export function nearestOffsetIndex(offsets: Offset[], offset: number): number {
  const values = offsets.map(({ value }) => value);
  return nearestIndex(values, offset);
}

export function describeTemperature(device: Device, unit: TemperatureUnit): string {
  const reading = device.newestTemperature();
  // The check is for `undefined` because 0 degrees is a real reading.
  return reading === undefined ? "--" : new Temperature(reading, unit).stringWithUnit(1);
}

export function describeIllumination(device: Device): string {
  const reading = device.newestIllumination();
  if (device.capabilityIncludes(DeviceCapability.HasIlluminationSensorVer2))
    return formatIlluminationVer2(reading);
  // Unlike a temperature, a light reading of 0 counts as none here. A reading of 130.4 is rounded
  // to "130" and becomes the remark behind the name of its brightness.
  return reading ? withRemark(illuminationValue(reading).name, reading.toFixed(0)) : "--";
}
