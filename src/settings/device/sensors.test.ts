/*
 * Checks the offset lists, the search for the nearest row and the wording of light readings. The
 * tables pair inputs with the expected result, including the ends of the lists and absent
 * readings.
 */
import { expect, it } from "vitest";

import { Device } from "@/model/device";
import { deviceJson } from "@/store/testing";

import { describeIllumination, HUMIDITY_OFFSETS, nearestOffsetIndex, temperatureOffsets } from "./sensors";

// The first, middle and last rows are compared. For 101 rows the middle index is 100 / 2 = 50,
// which must be the zero offset.
it.each([
  [temperatureOffsets("c"), 101, ["-5.0°", "0.0°", "+5.0°"]],
  [temperatureOffsets("f"), 61, ["-3.0°", "0.0°", "+3.0°"]],
  [HUMIDITY_OFFSETS, 9, ["-20%", "0%", "20%"]],
])("offers the offsets of list %#", (offsets, count, labels) => {
  expect(offsets).toHaveLength(count);
  expect([0, (count - 1) / 2, count - 1].map((index) => offsets[index]?.label)).toEqual(labels);
});

// 0.26 lies between the rows 0.2 and 0.3 and is nearer to 0.3, while 9 is past the end and lands
// on the last row, 5.
it.each([
  [1.5, 1.5],
  [0.26, 0.3],
  [9, 5],
])("opens the drum for the offset %d at %d", (offset, value) => {
  const offsets = temperatureOffsets("c");
  expect(offsets[nearestOffsetIndex(offsets, offset)]?.value).toBe(value);
});

/**
 * The two hubs differ in nothing but the serial number, yet a reading of 0 is a value for one and
 * "--" for the other.
 */
const [OVRA_3, OVRA_2] = ["7W325110004217", "7W223010093312"];

it.each([
  [OVRA_3, 130, "130"],
  [OVRA_3, 0, "0"],
  [OVRA_2, 130.4, "Low bright (130)"],
  [OVRA_2, 0, "--"],
  [OVRA_2, undefined, "--"],
])("reads the light sensor of %s at %s", (serial_number, val, text) => {
  const hub = new Device(deviceJson("hub", { serial_number, newest_events: { il: { val } } }));
  expect(describeIllumination(hub)).toBe(text);
});
