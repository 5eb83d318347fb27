/*
 * Tests the verdicts at their borders: 1000 values are still usual, 1001 are doubtful, and a
 * signal as long as the hub's limit is invalid. A model without a limit accepts 5000.
 */
import { expect, it } from "vitest";

import { DeviceModel } from "@/model/device";

import { isValidSignal } from "./isValidSignal";

it.each([
  [DeviceModel.Ovra2ndGen, 1000, "valid"],
  [DeviceModel.Ovra2ndGen, 1001, "maybe_invalid"],
  [DeviceModel.Ovra2ndGen, 1024, "invalid"],
  [DeviceModel.OvraNano1stGen, 2047, "maybe_invalid"],
  [DeviceModel.Ovra3rdGen, 2048, "invalid"],
  [DeviceModel.Unknown, 5000, "valid"],
])("judges a signal that a %s captured with %i values", (model, length, verdict) => {
  expect(isValidSignal(length, model)).toBe(verdict);
});
