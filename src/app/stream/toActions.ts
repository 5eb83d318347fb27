import type { StreamEvent, StreamEventEchonetLiteSetGetResponse } from "@/api/stream";
import { signalStatusAckEvents, signalStatusUpdate } from "@/control/state";
import type { JsonValue } from "@/model/json";
import { Temperature } from "@/model/values";
import { Actions, type AppAction } from "@/store/action";
import { type EchonetLiteStateError, Status } from "@/store/rootState";

type Handlers = {
  [Type in StreamEvent["type"]]?: (
    event: Extract<StreamEvent, { type: Type }>,
    tempUnit: "c" | "f",
  ) => AppAction[];
};

/** These errors mean that the hub gave up by itself; a scan that the user cancelled is no error. */
const TOLD_SCAN_ERRORS: unknown[] = [1, 2, 3];

const acknowledge = (eventid: string): AppAction[] => [signalStatusAckEvents(eventid)];

function toError({
  appliance,
  error,
}: StreamEventEchonetLiteSetGetResponse): EchonetLiteStateError | undefined {
  const { props, type } = error ?? {};
  return props && type
    ? { applianceId: appliance.id, props: props as string[], type: type as string }
    : undefined;
}

const answered = ({ appliance, eventID }: StreamEventEchonetLiteSetGetResponse): AppAction =>
  Actions.AppendELResEventIDs({
    applianceID: appliance.id,
    eventID,
  });

const readState = (event: StreamEventEchonetLiteSetGetResponse): AppAction[] => [
  answered(event),
  Actions.EchonetLiteState({
    applianceId: event.appliance.id,
    state: event.state as Record<string, JsonValue>,
    error: toError(event),
  }),
];

const HANDLERS: Handlers = {
  "sys.newdevice": ({ device, id }) => [Actions.StreamNewDevice({ device, timelineId: id })],
  "sys.fotaprogress": (fotaProgress) => [Actions.StreamFotaProgress({ fotaProgress })],
  "sys.firmwareupdated": (firmwareUpdated) => [Actions.StreamFirmwareUpdated({ firmwareUpdated })],
  sensor: (sensor, tempUnit) => {
    // Hubs measure in Celsius, whichever unit the user has chosen.
    const val = sensor.metric === "te" ? new Temperature(sensor.val, "c").to(tempUnit).v : sensor.val;
    const { device, metric, createdAt } = sensor;
    return [Actions.StreamSensor({ sensor: { device, metric, val, createdAt } })];
  },
  ir: (signal) => [Actions.StreamIrSignal({ signal })],
  ack: ({ event_id }) => acknowledge(event_id),
  "el.scan.res": (scanResponse) => [Actions.StreamEchonetLiteScanResponse({ scanResponse })],
  "el.scan.error": (scanError) =>
    TOLD_SCAN_ERRORS.includes(scanError.error.type)
      ? [Actions.StreamEchonetLiteScanError({ scanError })]
      : [],
  "el.setget.res": readState,
  "el.get.res": readState,
  "el.set.res": (event) => [answered(event), Actions.EchonetLiteSetError({ error: toError(event) })],
  "el.scan.progress": ({ tracking_id, progress, event }) => [
    Actions.UpdateELScanProgress({ tracking_id, progress, event }),
  ],
  "mornin_plus.scan.res": ({ payload }) => [Actions.FoundZarovuRoru({ device: payload })],
  "mornin_plus.complete.res": ({ payload }) => [
    payload?.errors ? Actions.ZarovuRoruErrors({ errors: payload.errors }) : Actions.ZarovuRoruComplete(),
  ],
  "mornin_plus.control.res": ({ payload, event_id }) => {
    if (!payload?.errors) return event_id ? acknowledge(event_id) : [];
    return [Actions.ControlZarovuRoruErrors({ errors: payload.errors }), signalStatusUpdate(Status.Error)];
  },
  "qrio.control.res": (control_res) => [Actions.QrioControlRes({ control_res })],
  "qrio.read_log.res": (read_log_res) => [Actions.QrioReadLogRes({ read_log_res })],
  "ble_macro.scan.res": (scanRes) => [Actions.BleMacroScanRes({ scanRes })],
  "ble_macro.exec.res": (execRes) => [Actions.BleMacroExecRes({ execRes })],
  "ble_macro.sesame5.exec.res": (execResSesame5) => [Actions.BleMacroSesame5ExecRes({ execResSesame5 })],
};

/** Gives the actions that an event causes, in order; an event of no interest causes none. */
export function toActions(event: StreamEvent, tempUnit: "c" | "f"): AppAction[] {
  const handler = Object.hasOwn(HANDLERS, event.type)
    ? (HANDLERS[event.type] as (event: StreamEvent, tempUnit: "c" | "f") => AppAction[])
    : undefined;
  return handler?.(event, tempUnit) ?? [];
}
