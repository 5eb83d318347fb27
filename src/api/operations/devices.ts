import { Device } from "@/model/device";
import { BLEAuthToken, DeviceCode } from "@/model/home";
import { toObject } from "@/model/json";

import { get, post } from "../http/declare";
import type { Id } from "../http/encoding";
import { asReceived, built } from "../http/results";
import { type InfraredSignal, toMessage } from "../infraredSignal";

export const CreateDeviceCode = post({
  path: "/1/device_codes",
  form: ["home"],
  result: (body) => new DeviceCode(toObject(body).device_code),
});

export const UpdateDeviceName = post({ path: "/1/devices/{hub}", form: ["name"], result: built(Device) });

const toOffset = (_hub: Id, offset: number) => ({ offset });

export const UpdateDeviceHumidityOffset = post({
  path: "/1/devices/{hub}/humidity_offset",
  form: toOffset,
  result: built(Device),
});

export const UpdateDeviceTemperatureOffset = post({
  path: "/1/devices/{hub}/temperature_offset",
  form: toOffset,
  result: built(Device),
});

export const CommissioningWindowOpen = post({ path: "/1/devices/{hub}/commissioning_window/open" });

// The deletion is finished only when the event stream brings the hub's new list.
export const DeleteCommissioneeFabric = post({
  path: "/1/devices/{hub}/commissionee_fabrics/{fabric}/delete",
});

export const UpdateBridgedDevices = post({
  path: "/1/devices/{hub}/appliances/matter_bridged_devices",
  form: (_hub: Id, controls: readonly { payload: { id: string } }[]) => ({
    appliances: controls.map(({ payload }) => payload.id).join(","),
  }),
});

export const SendRawIR = post({
  path: "/1/devices/{hub}/send",
  form: (_hub: Id, signal: InfraredSignal) => ({ message: toMessage(signal) }),
});

export const DeleteDevice = post({ path: "/1/devices/{hub}/delete" });
export const GetBLEAuthToken = get({ path: "/1/devices/{hub}/ble_auth_token", result: built(BLEAuthToken) });
export const ExecuteStreamFotaToLatest = post({ path: "/1/devices/{hub}/fota_to_latest" });

export interface FirmwareLatestInfo {
  /** The host is empty when there is nothing to install. */
  host: string;
  ssl: boolean;
  path: string;
  checksum: string;
  checksum_alg: string;
}

export const GetFirmwareLatestInfo = get({
  path: "/1/firmware/latest_info",
  query: (skipIfAtLeastMinVersion: boolean, model: string, version?: string) => ({
    skip_if_at_least_min_version: skipIfAtLeastMinVersion ? 1 : 0,
    model,
    version,
  }),
  result: asReceived<FirmwareLatestInfo>,
});
