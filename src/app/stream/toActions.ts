import type { Action } from "@reduxjs/toolkit";

import type { StreamEvent, StreamEventEchonetLiteSetGetResponse } from "@/api/stream";
import { Temperature } from "@/model/values";
import { ActionType } from "@/store/actionTypes";
import { type EchonetLiteStateError, Status } from "@/store/rootState";

type StoreAction = Action & Record<string, unknown>;
type Handlers = {
  [Type in StreamEvent["type"]]?: (
    event: Extract<StreamEvent, { type: Type }>,
    tempUnit: "c" | "f",
  ) => StoreAction[];
};

/** The hub gave up by itself; a scan that the user cancelled is no error. */
const TOLD_SCAN_ERRORS: unknown[] = [1, 2, 3];

const acknowledge = (eventid: string): StoreAction[] => [{ type: ActionType.SignalStatusAckEvents, eventid }];

function toError({
  appliance,
  error,
}: StreamEventEchonetLiteSetGetResponse): EchonetLiteStateError | undefined {
  const { props, type } = error ?? {};
  return props && type
    ? { applianceId: appliance.id, props: props as string[], type: type as string }
    : undefined;
}

const answered = ({ appliance, eventID }: StreamEventEchonetLiteSetGetResponse): StoreAction => ({
  type: ActionType.AppendELResEventIDs,
  applianceID: appliance.id,
  eventID,
});

const readState = (event: StreamEventEchonetLiteSetGetResponse): StoreAction[] => [
  answered(event),
  {
    type: ActionType.EchonetLiteState,
    applianceId: event.appliance.id,
    state: event.state,
    error: toError(event),
  },
];

const HANDLERS: Handlers = {
  "sys.newdevice": ({ device, id }) => [{ type: ActionType.StreamNewDevice, device, timelineId: id }],
  "sys.fotaprogress": (fotaProgress) => [{ type: ActionType.StreamFotaProgress, fotaProgress }],
  "sys.firmwareupdated": (firmwareUpdated) => [{ type: ActionType.StreamFirmwareUpdated, firmwareUpdated }],
  sensor: (sensor, tempUnit) => {
    // Hubs measure in Celsius, whatever the user reads.
    const val = sensor.metric === "te" ? new Temperature(sensor.val, "c").to(tempUnit).v : sensor.val;
    const { device, metric, createdAt } = sensor;
    return [{ type: ActionType.StreamSensor, sensor: { device, metric, val, createdAt } }];
  },
  ir: (signal) => [{ type: ActionType.StreamIrSignal, signal }],
  ack: ({ event_id }) => acknowledge(event_id),
  "el.scan.res": (scanResponse) => [{ type: ActionType.StreamEchonetLiteScanResponse, scanResponse }],
  "el.scan.error": (scanError) =>
    TOLD_SCAN_ERRORS.includes(scanError.error.type)
      ? [{ type: ActionType.StreamEchonetLiteScanError, scanError }]
      : [],
  "el.setget.res": readState,
  "el.get.res": readState,
  "el.set.res": (event) => [answered(event), { type: ActionType.EchonetLiteSetError, error: toError(event) }],
  "el.scan.progress": ({ tracking_id, progress, event }) => [
    { type: ActionType.UpdateELScanProgress, tracking_id, progress, event },
  ],
  "mornin_plus.scan.res": ({ payload }) => [{ type: ActionType.FoundZarovuRoru, device: payload }],
  "mornin_plus.complete.res": ({ payload }) => [
    payload?.errors
      ? { type: ActionType.ZarovuRoruErrors, errors: payload.errors }
      : { type: ActionType.ZarovuRoruComplete },
  ],
  "mornin_plus.control.res": ({ payload, event_id }) => {
    if (!payload?.errors) return event_id ? acknowledge(event_id) : [];
    return [
      { type: ActionType.ControlZarovuRoruErrors, errors: payload.errors },
      { type: ActionType.SignalStatusUpdate, status: Status.Error },
    ];
  },
  "qrio.control.res": (control_res) => [{ type: ActionType.QrioControlRes, control_res }],
  "qrio.read_log.res": (read_log_res) => [{ type: ActionType.QrioReadLogRes, read_log_res }],
  "ble_macro.scan.res": (scanRes) => [{ type: ActionType.BleMacroScanRes, scanRes }],
  "ble_macro.exec.res": (execRes) => [{ type: ActionType.BleMacroExecRes, execRes }],
  "ble_macro.sesame5.exec.res": (execResSesame5) => [
    { type: ActionType.BleMacroSesame5ExecRes, execResSesame5 },
  ],
};

/** What an event changes in the store, in this order; an event of no interest changes nothing. */
export function toActions(event: StreamEvent, tempUnit: "c" | "f"): StoreAction[] {
  const handler = Object.hasOwn(HANDLERS, event.type)
    ? (HANDLERS[event.type] as (event: StreamEvent, tempUnit: "c" | "f") => StoreAction[])
    : undefined;
  return handler?.(event, tempUnit) ?? [];
}
