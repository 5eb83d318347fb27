import { applianceTypeRequirementDeviceCapability, type Device, DeviceCapability } from "@/model/device";
import type { HomeDashboard } from "@/model/home";

import type { RootState } from "../rootState";
import { getHomeDashboard } from "./home";

const devicesOf = (state: RootState, homeId: string | undefined): Device[] =>
  getHomeDashboard(state, homeId).dashboard.devices;

const canAddIrAppliance = (device: Device): boolean =>
  device.capabilityIncludes(DeviceCapability.CanAddIRAppliance);

/** Returns all hubs of the home, starting with those that can send infrared. */
export function irCapabilityDevicesSorted(state: RootState, homeId?: string): Device[] {
  const devices = devicesOf(state, homeId);
  return [...devices.filter(canAddIrAppliance), ...devices.filter((device) => !canAddIrAppliance(device))];
}

export function applianceTypeCapabilityDevices(state: RootState, type: string, homeId?: string): Device[] {
  const capability = applianceTypeRequirementDeviceCapability(type);
  return devicesOf(state, homeId).filter((device) => device.capabilityIncludes(capability));
}

/** Returns the hub as the store has it now, or as it was given when no home lists it any more. */
export const newestDevice = (state: RootState, given: Device): Device =>
  state.account.homes.flatMap(({ dashboard }) => dashboard.devices).find(({ id }) => id === given.id) ??
  given;

/** Tells whether the hub is known to stand in another of the user's homes. */
export const isInOtherHome = (state: RootState, { id }: Device): boolean => {
  const has = ({ dashboard }: HomeDashboard) => dashboard.devices.some((device) => device.id === id);
  const { homes, home } = state.account;
  return homes.some(has) && !has(getHomeDashboard(state, home?.id));
};

/** Maps the id of each online hub to the firmware version that the cloud offers. */
export const fotaUpdatableDevices = (devices: Device[]): Record<string, string> =>
  Object.fromEntries(
    devices.filter(({ online }) => online).map(({ id, firmware_version }) => [id, firmware_version]),
  );
