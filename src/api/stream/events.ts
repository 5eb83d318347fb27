import { Device } from "@/model/device";
import { type JsonObject, toObject } from "@/model/json";

import {
  StreamEventEchonetLiteScanError,
  StreamEventEchonetLiteSetGetResponse,
  StreamEventIr,
  StreamEventSensor,
  StreamEventSystemFirmwareUpdated,
  StreamEventSystemFotaProgress,
} from "./records";

type Received<Type extends string, Members = object> = { type: Type } & Members;

type Tracked = { metadata?: { tracking_id?: string }; error?: { code?: number; msg?: string } };
type Sesame5Step = {
  metadata?: { control_type?: string; phase?: number; max_phase?: number };
  values?: { door_lock?: { lock_state?: string } };
};
type WithErrors = { errors?: { error_code: number }[] };
type QrioLockResult = { error?: string };

/** A hub reports a Bluetooth device in this form when it receives the device's advertisement. */
export type FoundBleDevice = {
  ble_addr: { addr: string; type: number };
  adv_data?: { local_name?: string; manufacturer_data?: { company_name?: string }; uuids?: string[] };
  /** The signal strength is in dBm. */
  rssi: number;
};

export type ScanProgressEvent =
  | "scan_start"
  | "scan_timeout"
  | "scan_found"
  | "connect_start"
  | "connect_failed"
  | "connect_success"
  | "node_scan_start"
  | "node_scan_found"
  | "state_scan_start"
  | "state_scan_fetched"
  | "state_scan_end";

/**
 * An event reports what happens at the user's hubs. A type that this version doesn't know is passed on as
 * received.
 */
export type StreamEvent =
  | StreamEventIr
  | StreamEventSensor
  | StreamEventSystemFotaProgress
  | StreamEventSystemFirmwareUpdated
  | StreamEventEchonetLiteScanError
  | StreamEventEchonetLiteSetGetResponse
  | Received<"sys.newdevice", { id: number; device: Device }>
  | Received<"ping" | "error" | "el.setget.error" | "el.get.error">
  | Received<"ack", { event_id: string }>
  | Received<"el.scan.res", { payload?: JsonObject }>
  | Received<"el.scan.progress", { tracking_id?: string; progress?: number; event?: ScanProgressEvent }>
  | Received<"el.detect.node", { device: JsonObject & { id: string }; payload: JsonObject }>
  | Received<"mornin_plus.scan.res", { payload: { id: string; bt_address: string } }>
  | Received<"mornin_plus.complete.res", { payload?: WithErrors }>
  | Received<"mornin_plus.control.res", { payload?: WithErrors; event_id?: string }>
  | Received<
      "qrio.control.res",
      {
        payload: {
          appliance_id: string;
          command_type: "open" | "close";
          main_lock?: QrioLockResult;
          sub_lock?: QrioLockResult;
          errors?: { code: number }[];
        };
      }
    >
  | Received<"qrio.read_log.res", { payload: { appliance_id: string } }>
  | Received<"ble_macro.scan.res", { payload: Tracked & { results?: FoundBleDevice[] } }>
  | Received<"ble_macro.exec.res", { payload: Tracked }>
  | Received<"ble_macro.sesame5.exec.res", { payload: Tracked & Sesame5Step }>
  | Received<"matter.commissionee.fabric.updated", { device: JsonObject & { id: string } }>;

export type StreamEventOf<Type extends StreamEvent["type"]> = Extract<StreamEvent, { type: Type }>;

const RECORDS = new Map<unknown, new (json: JsonObject) => StreamEvent>([
  ["ir", StreamEventIr],
  ["sensor", StreamEventSensor],
  ["sys.fotaprogress", StreamEventSystemFotaProgress],
  ["sys.firmwareupdated", StreamEventSystemFirmwareUpdated],
  ["el.scan.error", StreamEventEchonetLiteScanError],
  ["el.setget.res", StreamEventEchonetLiteSetGetResponse],
  ["el.set.res", StreamEventEchonetLiteSetGetResponse],
  ["el.get.res", StreamEventEchonetLiteSetGetResponse],
]);

/** Throws when an event of a known type lacks a field that its record needs. */
export function toStreamEvent(json: JsonObject): StreamEvent {
  if (json.type === "sys.newdevice") {
    return { ...json, device: new Device(toObject(json.device, "device")) } as StreamEvent;
  }
  const Record = RECORDS.get(json.type);
  return Record ? new Record(json) : (json as StreamEvent);
}
