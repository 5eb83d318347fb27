import { isObject, type JsonObject, type JsonValue, toObject, toRequiredList } from "@/model/json";

import { get, post } from "../http/declare";
import type { Id } from "../http/encoding";
import { asReceived } from "../http/results";

export type ZarovuRoruScan = {
  mornin_pluses: (JsonObject & { id: string; bt_address?: string })[];
  sharing_version: JsonValue;
};

export const DeviceScanZarovuRoru = post({
  path: "/1/devices/{hub}/zarovuroru/scan",
  form: ["integration_code"],
  result: asReceived<ZarovuRoruScan>,
});

const asGiven = (record: JsonObject) => record;

export const CreateZarovuRoruAppliance = post({ path: "/1/zarovuroru_appliances", json: asGiven });
export const CreateQrioAppliance = post({ path: "/1/qrio/appliance", json: asGiven });
export const CreateBleAppliance = post({
  path: "/1/ble/appliances",
  json: asGiven,
  result: asReceived<JsonObject & { id: string }>,
});

export const GetQrioAuthCodeUrl = get({
  path: "/1/qrio_auth_code_url",
  result: asReceived<{ url: string; version: string }>,
});

/** Only the locks whose master key is the user's own can be registered. */
export type QrioLockType = "guest" | "family" | "master";
export type QrioIntegrationLock = JsonObject & { type: QrioLockType };

export interface QrioIntegration {
  user?: JsonValue;
  data: QrioIntegrationLock[];
  has_other_account?: JsonValue;
  error?: JsonValue;
}

function toLockType({ master_key }: JsonObject, user: JsonValue | undefined): QrioLockType {
  if (!master_key) return "guest";
  const owner = toObject(toObject(master_key, "master_key").user, "user");
  return owner.id === (isObject(user) ? user.id : undefined) ? "master" : "family";
}

function toQrioIntegration(body: unknown): QrioIntegration {
  const { user, data, has_other_account, error } = toObject(body, "integration");
  const locks = toRequiredList(data, "data").map((item) => {
    const lock = toObject(item, "lock");
    return { ...lock, type: toLockType(lock, user) };
  });
  return { user, data: locks, has_other_account, error };
}

export const PostQrioIntegrationCode = post({
  path: "/1/qrio/integration_code",
  form: ["integration_code", "state", "version"],
  result: toQrioIntegration,
});

// A hub answers the requests below on the event stream, under the tracking id that the caller made for each.

export interface BleRawScan {
  device: { id: string };
  tracking_id: string;
  duration_ms: number;
  max_found: number;
  filter: JsonObject;
}

export const PostBleMacroScanRaw = post({
  path: "/1/devices/{hub}/ble_macro/scan_raw",
  ids: ({ device }: BleRawScan) => [device],
  json: ({ tracking_id, duration_ms, max_found, filter }: BleRawScan) => ({
    tracking_id,
    macro: { duration_ms, max_found, filter },
  }),
});

export const PostBleMacroScanSesameBot = post({
  path: "/1/devices/{hub}/ble_macro/scan/sesame_bot",
  json: ["tracking_id", "local_name"],
});
export const PostBleMacroScanSesame5 = post({
  path: "/1/devices/{hub}/ble_macro/scan/sesame5",
  json: ["tracking_id", "local_name"],
});
export const PostBleMacroExecSesameBotVerify = post({
  path: "/1/devices/{hub}/ble_macro/exec/sesame_bot/verify",
  json: ["tracking_id", "addr"],
});
export const PostBleMacroExecSesame5Verify = post({
  path: "/1/devices/{hub}/ble_macro/exec/sesame5/verify",
  json: ["tracking_id", "addr"],
});

export const PostBleMacroExec = post({
  path: "/1/appliances/{appliance}/ble_macro/exec",
  json: ["tracking_id", "control_type"],
});
export const PostBleMacroExecSesame5 = post({
  path: "/1/appliances/{appliance}/ble_macro/exec/sesame5",
  json: ["tracking_id", "control_type"],
});

export const PostBleApplianceExecBond = post({
  path: "/1/ble/appliances/{appliance}/exec_bond",
  json: ["tracking_id"],
});
export const PostBleApplianceExecUnbond = post({
  path: "/1/ble/appliances/{appliance}/exec_unbond",
  json: ["tracking_id"],
});
export const PostBleApplianceExecVerify = post({
  path: "/1/ble/appliances/{appliance}/private_macros/exec_verify",
  json: ["tracking_id", "macro"],
});

// Unlike the other operations, this one takes the tracking id as its first argument.
export const PostBleMacroPrivateMacrosExec = post({
  path: "/1/ble/private_macros/{macro}/exec",
  ids: (_tracking_id: string, macro: string) => [macro],
  json: (tracking_id: string) => ({ tracking_id }),
});

export type ButtonTemplate = {
  type: "button";
  name: string;
  uuid: string;
  image: string;
  label: string;
  text: string;
  x_size: number;
  y_size: number;
};

const toMacro = (_id: Id, url: string, macro: string, template: ButtonTemplate) => ({ url, macro, template });

export const PostBleMacroPrivateMacros = post({
  path: "/1/ble/appliances/{appliance}/private_macros",
  json: toMacro,
});
export const UpdateBlePrivateMacros = post({ path: "/1/ble/private_macros/{macro}", json: toMacro });
export const DeleteBlePrivateMacros = post({ path: "/1/ble/private_macros/{macro}/delete" });

export const PostBleApplianceLayout = post({
  path: "/1/ble/appliances/{appliance}/layout",
  json: (_appliance: Id, layout: object) => ({ layout }),
});
