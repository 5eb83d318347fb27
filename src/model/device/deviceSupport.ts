/*
 * Decides whether a hub's firmware is new enough for a feature. The caller passes one feature's
 * list from `ExpectedDeviceVersion`; the hub's model selects an entry, and its version is compared
 * with the one installed. A model that isn't listed is reported before the firmware text is looked
 * at.
 */
import type { Device } from "./Device";
import { DeviceModel } from "./deviceModel";

export interface ExpectedVersionEntry {
  version: string;
  models: DeviceModel[];
}

/** Each feature needs at least this firmware. "0.0.0" accepts every firmware of the listed models. */
export const ExpectedDeviceVersion = {
  toDeleteCommissioneeFabric: [
    { version: "1.0.3", models: [DeviceModel.OvraNano1stGen] },
    { version: "0.0.0", models: [DeviceModel.OvraTivan1stGen] },
  ],
  toAddQrio: [
    { version: "1.12.1", models: [DeviceModel.Ovra3rdGen] },
    { version: "0.0.0", models: [DeviceModel.OvraTivan1stGen] },
  ],
  toAddBleMacroAppliance: [
    { version: "1.14.6", models: [DeviceModel.Ovra3rdGen, DeviceModel.OvraMini2ndGen] },
    { version: "0.0.0", models: [DeviceModel.OvraTivan1stGen] },
  ],
  toAddPanasonicEnefarm: [{ version: "1.8.5", models: [DeviceModel.OvraE, DeviceModel.OvraE2] }],
  toAddEliiyPower: [{ version: "1.10.0", models: [DeviceModel.OvraE, DeviceModel.OvraE2] }],
} satisfies Record<string, ExpectedVersionEntry[]>;

type DeviceSupportStatus =
  | { type: "supported" | "unexpected" | "invalid_device_firmware_version" }
  | { type: "not_supported"; expectedVersion: string };

/**
 * Positive when `one` is newer, negative when it is older. For 1.14.6 against 1.9.0 the first
 * parts tie and 14 - 9 gives 5. A part that `other` lacks counts as 0.
 */
function compareVersions(one: string, other: string): number {
  const parts = other.split(".").map(Number);
  for (const [index, part] of one.split(".").map(Number).entries()) {
    const difference = part - (parts[index] || 0);
    if (difference) return difference;
  }
  return 0;
}

export function getDeviceSupportStatus(device: Device, entries: ExpectedVersionEntry[]): DeviceSupportStatus {
  const entry = entries.find(({ models }) => models.includes(device.model()));
  if (!entry) return { type: "unexpected" };
  // The greedy `.*` runs to the last slash, so `Ovra/x/1.14.5` yields `1.14.5`. Text without a
  // slash leaves `installed` undefined.
  const [, installed] = /.*\/(.*)/s.exec(device.firmware_version ?? "") ?? [];
  if (installed === undefined) return { type: "invalid_device_firmware_version" };
  return compareVersions(entry.version, installed) <= 0
    ? { type: "supported" }
    : { type: "not_supported", expectedVersion: entry.version };
}
