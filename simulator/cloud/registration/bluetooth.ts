import type { FoundBleDevice } from "@/api/stream";
import type { JsonObject } from "@/model/json";

import { prototypeOf } from "../../world/catalogue";
import { type Sesame, SESAMES, uuidBytes } from "../../world/registration";
import { applianceOf, deviceOf, requireOnline } from "../access";
import { addAppliance } from "../appliances/appliances";
import { type Call, invalid, json, type Operations, tell, text } from "../operation";

const NEARBY: FoundBleDevice[] = [
  {
    ble_addr: { addr: "d0:2a:5e:31:08:c4", type: 1 },
    adv_data: {
      local_name: "Night light",
      manufacturer_data: { company_name: "Tomoshibi" },
      uuids: ["fff0"],
    },
    rssi: -52,
  },
  { ble_addr: { addr: "7c:9e:bd:44:12:0a", type: 0 }, adv_data: { local_name: "Thermometer" }, rssi: -67 },
  { ble_addr: { addr: "c8:47:8c:00:5f:b1", type: 1 }, adv_data: {}, rssi: -81 },
];

const ANSWERS_AFTER = 900;
const TOO_WEAK = -84;

const tracking = (call: Call) => ({ tracking_id: text(call, "tracking_id") });

function reportScan(call: Call, hubId: string, heard: FoundBleDevice[]) {
  requireOnline(deviceOf(call, hubId).device);
  const ending = call.world.endings.bluetoothScan ?? "found";
  if (ending === "silent") return;
  const results = {
    found: heard,
    weak: heard.map((one) => ({ ...one, rssi: TOO_WEAK })),
    nothing: [],
    error: [],
  };
  const error = { code: ending === "error" ? 12 : 0 };
  const payload = { metadata: tracking(call), error, results: results[ending] };
  tell(call, { type: "ble_macro.scan.res", payload }, ANSWERS_AFTER);
}

/** A SESAME device advertises its UUID as its name. */
const scanFor = (sesame: Sesame) =>
  json(["tracking_id", "local_name"], (call, id) => {
    const local_name = uuidBytes(sesame).toString("base64").replaceAll("=", "");
    const heard = { ble_addr: { addr: sesame.addr, type: 1 }, adv_data: { local_name }, rssi: -58 };
    reportScan(call, id, text(call, "local_name") === local_name ? [heard] : []);
  });

/** Reports how the hub's connection to a device has ended, and returns whether it was made. */
function reportLink(call: Call, type = "ble_macro.exec.res", more: JsonObject = {}): boolean {
  const ending = call.world.endings.bluetoothLink ?? "done";
  const failure = ending === "error" && { error: { code: 33, msg: "connection lost" } };
  const payload = { metadata: { ...tracking(call), ...more }, ...failure };
  if (ending !== "silent") tell(call, { type, payload }, ANSWERS_AFTER);
  return ending === "done";
}

const setBond = (bonded: boolean) =>
  json(["tracking_id"], (call, id) => {
    const { appliance } = applianceOf(call, id);
    requireOnline(appliance.device);
    if (reportLink(call)) appliance.ble = { ...(appliance.ble as JsonObject), bonded };
  });

export const bluetooth: Operations = {
  "POST /1/devices/{id}/ble_macro/scan_raw": json(["tracking_id", "macro"], (call, id) => {
    const { filter } = call.body.macro as { filter?: { and?: { addr?: string; local_name?: string }[] } };
    const { addr, local_name } = filter?.and?.[0] ?? {};
    const heard = NEARBY.filter(
      ({ ble_addr, adv_data }) =>
        (addr === undefined || ble_addr.addr === addr.toLowerCase()) &&
        (local_name === undefined || adv_data?.local_name?.toLowerCase().includes(local_name.toLowerCase())),
    );
    reportScan(call, id, heard);
  }),

  "POST /1/devices/{id}/ble_macro/scan/sesame_bot": scanFor(SESAMES.bot),
  "POST /1/devices/{id}/ble_macro/scan/sesame5": scanFor(SESAMES.lock),

  "POST /1/devices/{id}/ble_macro/exec/sesame_bot/verify": json(["tracking_id", "addr"], (call, id) => {
    requireOnline(deviceOf(call, id).device);
    reportLink(call);
  }),

  "POST /1/devices/{id}/ble_macro/exec/sesame5/verify": json(["tracking_id", "addr"], (call, id) => {
    requireOnline(deviceOf(call, id).device);
    const type = "ble_macro.sesame5.exec.res";
    const phase = (number: number) => ({ control_type: "verify", phase: number, max_phase: 2 });
    tell(call, { type, payload: { metadata: { ...tracking(call), ...phase(1) } } });
    reportLink(call, type, phase(2));
  }),

  "POST /1/ble/appliances": json(["ble", "device", "nickname", "image", "model_type"], (call) => {
    const { home, device } = deviceOf(call, text(call, "device"));
    const type = text(call, "model_type");
    const prototype = prototypeOf(type);
    if (!prototype || !type.startsWith("BLE_")) throw invalid(`Unknown appliance type: ${type}`);
    const ble = call.body.ble as JsonObject;
    const empty = { bonded: false, macros: {}, layout: { x_size: 3, templates: [] } };
    return addAppliance(home, prototype, {
      device,
      nickname: text(call, "nickname"),
      image: text(call, "image"),
      ble: type === "BLE_PRIVATE" ? { ...ble, ...empty } : withoutSecrets(ble),
    });
  }),

  "POST /1/ble/appliances/{id}/exec_bond": setBond(true),
  "POST /1/ble/appliances/{id}/exec_unbond": setBond(false),
};

/** The cloud keeps a key's secrets for the hub, and never sends them back to a phone. */
const withoutSecrets = (ble: JsonObject) =>
  JSON.parse(
    JSON.stringify(ble, (name, value: unknown) => (name.endsWith("secret") ? undefined : value)),
  ) as JsonObject;
