import type { StreamEventOf } from "@/api/stream";
import type { AirConParams } from "@/model/aircon";
import type { ZarovuRoruControlParams } from "@/model/appliance";
import type { JsonObject } from "@/model/json";

/** This is the status of a control screen's last command. */
export enum Status {
  Initial = 1,
  Sending = 2,
  Success = 3,
  Error = 4,
}

export enum SceneStatus {
  Sending = 0,
  ReturnFirstAck = 1,
  Done = 2,
}

/** A command that changes what is stored of an appliance. */
export interface SentCommand {
  applianceId: string;
  /** An air conditioner gets all its settings with each command, and curtain openers theirs. */
  settings?: AirConParams;
  curtains?: ZarovuRoruControlParams;
}

export interface SignalStatusState {
  status: Status;
  eventid: string;
  ack_events: string[];
  scene_events: { sceneid: string; eventid: string; status: SceneStatus }[];
  /** The commands whose answers would still change an appliance, the oldest first. */
  unanswered: SentCommand[];
}

export const initialSignalStatusState: SignalStatusState = {
  status: Status.Initial,
  eventid: "",
  ack_events: [],
  scene_events: [],
  unanswered: [],
};

/** Times are milliseconds since the epoch. */
export interface EchonetLiteSliceState {
  stateResponse: Record<string, { createdAt: number; state: JsonObject }>;
  energyFlow: Record<string, { storageBattery?: { watts: number; createdAt: number } }>;
  elResEventIds: Record<string, string[]>;
}

export const initialEchonetLiteState: EchonetLiteSliceState = {
  stateResponse: {},
  energyFlow: {},
  elResEventIds: {},
};

export interface ZarovuRoruState {
  controlErrors: { error_code: number }[];
}

export const initialZarovuRoruState: ZarovuRoruState = { controlErrors: [] };

export interface QrioCommandResult {
  command_result?: "LOCKED" | "UNLOCKED";
  command_error?: string;
}

export interface QrioState {
  code?: string;
  state?: string;
  qrioAuthCodeUrlRes?: { url: string; version: string };
  control_res?: StreamEventOf<"qrio.control.res">["payload"] & QrioCommandResult;
  read_log_res?: StreamEventOf<"qrio.read_log.res">["payload"];
}

export const initialQrioState: QrioState = {};

/** The events are kept as the stream delivered them. */
export interface BleMacroState {
  scanRes?: StreamEventOf<"ble_macro.scan.res">;
  execRes: StreamEventOf<"ble_macro.exec.res">[];
  sesame5ExecRes: StreamEventOf<"ble_macro.sesame5.exec.res">[];
}

export const initialBleMacroState: BleMacroState = { execRes: [], sesame5ExecRes: [] };
