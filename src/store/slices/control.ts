import type { JsonObject } from "@/model/json";

/** How the last command of a control screen fares. */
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

export interface SignalStatusState {
  status: Status;
  eventid: string;
  ack_events: string[];
  scene_events: { sceneid: string; eventid: string; status: SceneStatus }[];
}

export const initialSignalStatusState: SignalStatusState = {
  status: Status.Initial,
  eventid: "",
  ack_events: [],
  scene_events: [],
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
  controlErrors: JsonObject[];
}

export const initialZarovuRoruState: ZarovuRoruState = { controlErrors: [] };

export interface QrioState {
  code?: string;
  state?: string;
  qrioAuthCodeUrlRes?: JsonObject;
  control_res?: JsonObject & { command_result?: "LOCKED" | "UNLOCKED" | ""; command_error?: string };
  read_log_res?: JsonObject;
}

export const initialQrioState: QrioState = {};

/** Events as the stream delivered them. */
export interface BleMacroState {
  scanRes?: JsonObject;
  execRes: JsonObject[];
  sesame5ExecRes: JsonObject[];
}

export const initialBleMacroState: BleMacroState = { execRes: [], sesame5ExecRes: [] };
