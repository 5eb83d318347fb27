import { client } from "@/api/client";
import {
  APIClientUnsuccessfulResponseError,
  DenyWiFiEmptyPasswordError,
  describeError,
  InvalidNameError,
} from "@/api/errors";
import type { Device } from "@/model/device";
import type { DeviceCode, Home } from "@/model/home";
import type { OvraStatus } from "@/model/ovraStatus";
import { Actions } from "@/store/action";
import { askNewest } from "@/store/actions/askNewest";
import { getDevices, updateDevices } from "@/store/actions/editing";
import { toFormError } from "@/store/actions/failures";
import type { AppThunk } from "@/store/rootState";
import { findHomeDashboard } from "@/store/selectors";

import { setupDeviceDisplayName } from "./actions";

const REFUSED_NAME = 40001;

/** The event stream is paused while the phone is on a hub's access point. */
export const connectedToOvra =
  (connected: boolean): AppThunk<void> =>
  (dispatch, getState) => {
    if (getState().setup.connectedToOvra !== connected) dispatch(Actions.ConnectedToOvra({ connected }));
  };

export const createDeviceCode =
  (home: Pick<Home, "id">): AppThunk<Promise<DeviceCode>> =>
  async (dispatch) => {
    try {
      const code = await client.CreateDeviceCode(home.id);
      dispatch(Actions.DeviceCode({ code }));
      return code;
    } catch (failure) {
      console.log("createDeviceCode failed:", describeError(failure));
      throw failure;
    }
  };

/** Only a changed status is stored, so the stored time is that of the last change. */
export const fetchOvraStatus = (): AppThunk<Promise<OvraStatus>> => async (dispatch, getState, services) => {
  const status = await client.Status();
  if (!status.equals(getState().setup.ovraStatus)) {
    dispatch(Actions.OvraStatus({ status, at: services.now() }));
    dispatch(setupDeviceDisplayName(status.deviceDisplayName()));
  }
  return status;
};

export const postKeys =
  (ssid: string, password: string, deviceCode: DeviceCode): AppThunk<Promise<void>> =>
  async () => {
    await client.PostKeys(ssid, password, deviceCode.code);
  };

export const postScan = (): AppThunk<Promise<void>> => async (dispatch) => {
  const { aps } = await client.Scan();
  if (!Array.isArray(aps)) throw new Error("the hub's answer lists no networks");
  dispatch(Actions.ScanNetworks({ networks: aps }));
};

export const setNetworkPassword =
  (password: string, askAllowEmptyPassword: () => Promise<boolean>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (password === "" && !(await askAllowEmptyPassword())) throw new DenyWiFiEmptyPasswordError();
    dispatch(Actions.SetNetworkPassword({ password }));
  };

const isRefusedName = (failure: unknown): failure is APIClientUnsuccessfulResponseError =>
  failure instanceof APIClientUnsuccessfulResponseError &&
  failure.status === 400 &&
  failure.code === REFUSED_NAME &&
  failure.message !== "";

export const updateOvraName =
  (device: Device, name: string): AppThunk =>
  async (dispatch) => {
    try {
      dispatch(Actions.Device({ device: await client.UpdateDeviceName(device, name) }));
    } catch (failure) {
      throw isRefusedName(failure) ? new InvalidNameError(failure.message) : toFormError(failure);
    }
  };

/** Brings the home's list of hubs up to date. When the cloud cannot be asked, the new hub joins the stored list. */
export const storeNewDevice =
  (home: Pick<Home, "id">, device: Device): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      await askNewest(getState, async (claim) => {
        const devices = await dispatch(getDevices(home));
        if (claim("dashboard")) dispatch(updateDevices(home.id, devices));
      });
    } catch {
      const { devices } = findHomeDashboard(getState().account.homes, home.id).dashboard;
      // A hub whose Wi-Fi was renewed is in the list already.
      const isListed = devices.some(({ id }) => id === device.id);
      const known = isListed
        ? devices.map((one) => (one.id === device.id ? device : one))
        : [...devices, device];
      dispatch(updateDevices(home.id, known));
    }
  };
