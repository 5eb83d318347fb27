import type { Action } from "@reduxjs/toolkit";
import { beforeEach, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { toStreamEvent } from "@/api/stream";
import type { JsonObject } from "@/model/json";
import type { ActionOf } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { Status } from "@/store/rootState";
import { store } from "@/store/store";
import { batteryJson, deviceJson, loginDone } from "@/store/testing";

import { handleEvent } from "./handleEvent";

const actions: Action[] = [];
const reducer = createRootReducer(stillFeatures);
store.replaceReducer((state, action) => {
  actions.push(action);
  return reducer(state, action);
});

const receive = (event: JsonObject) =>
  handleEvent(toStreamEvent({ created_at: new Date().toISOString(), device: deviceJson("hub"), ...event }));

const battery = batteryJson("battery");
const meter = { ...battery, id: "meter", type: "EL_SMART_METER" };
const error = { props: ["mode"], type: "set" };
const appended = (applianceID: string) => ({
  type: ActionType.AppendELResEventIDs,
  applianceID,
  eventID: "e",
});
const newState = (applianceId: string, state: JsonObject) => ({
  type: ActionType.EchonetLiteState,
  applianceId,
  state,
});
const acknowledged = { type: ActionType.SignalStatusAckEvents, eventid: "e" };
const failed = { errors: [{ error_code: 10 }] };

beforeEach(() => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  store.dispatch({ type: ActionType.Reset });
  actions.length = 0;
});

it.each<[string, JsonObject, object[]]>([
  ["sys.newdevice", { id: 7 }, [{ type: ActionType.StreamNewDevice, timelineId: 7, device: { id: "hub" } }]],
  [
    "sys.fotaprogress",
    { progress: 40 },
    [{ type: ActionType.StreamFotaProgress, fotaProgress: { progress: 40 } }],
  ],
  [
    "sys.firmwareupdated",
    {},
    [{ type: ActionType.StreamFirmwareUpdated, firmwareUpdated: { device: { id: "hub" } } }],
  ],
  [
    "sensor",
    { metric: "hu", val: 55 },
    [{ type: ActionType.StreamSensor, sensor: { device: { id: "hub" }, metric: "hu", val: 55 } }],
  ],
  ["ir", { data: [1, 2] }, [{ type: ActionType.StreamIrSignal, signal: { data: [1, 2] } }]],
  ["ack", { event_id: "e" }, [acknowledged]],
  [
    "el.scan.res",
    { payload: { a: 1 } },
    [{ type: ActionType.StreamEchonetLiteScanResponse, scanResponse: { payload: { a: 1 } } }],
  ],
  [
    "el.scan.error",
    { error: { type: 1 } },
    [{ type: ActionType.StreamEchonetLiteScanError, scanError: { error: { type: 1 } } }],
  ],
  ["el.scan.error", { error: { type: 4 } }, []],
  [
    "el.scan.progress",
    { tracking_id: "t", progress: 10, event: "scan_start" },
    [{ type: ActionType.UpdateELScanProgress, tracking_id: "t", progress: 10, event: "scan_start" }],
  ],
  [
    "el.setget.res",
    { appliance: battery, event_id: "e", state: { charge: 50 }, error },
    [
      appended("battery"),
      { ...newState("battery", { charge: 50 }), error: { ...error, applianceId: "battery" } },
    ],
  ],
  [
    "el.get.res",
    { appliance: battery, event_id: "e", state: { charge: 50 }, error: { type: "get" } },
    [appended("battery"), { ...newState("battery", { charge: 50 }), error: undefined }],
  ],
  [
    "el.get.res",
    { appliance: meter, event_id: "e", state: { watts: 9 } },
    [
      appended("meter"),
      newState("meter", { watts: 9 }),
      { type: ActionType.UpdateEchonetliteStateSmartMeter, applianceId: "meter", state: { watts: 9 } },
    ],
  ],
  [
    "el.set.res",
    { appliance: battery, event_id: "e" },
    [appended("battery"), { type: ActionType.EchonetLiteSetError, error: undefined }],
  ],
  [
    "mornin_plus.scan.res",
    { payload: { id: "m" } },
    [{ type: ActionType.FoundZarovuRoru, device: { id: "m" } }],
  ],
  ["mornin_plus.complete.res", {}, [{ type: ActionType.ZarovuRoruComplete }]],
  [
    "mornin_plus.complete.res",
    { payload: failed },
    [{ type: ActionType.ZarovuRoruErrors, errors: failed.errors }],
  ],
  ["mornin_plus.control.res", { event_id: "e" }, [acknowledged]],
  ["mornin_plus.control.res", { payload: {} }, []],
  [
    "mornin_plus.control.res",
    { payload: failed, event_id: "e" },
    [
      { type: ActionType.ControlZarovuRoruErrors, errors: failed.errors },
      { type: ActionType.SignalStatusUpdate, status: Status.Error },
    ],
  ],
  [
    "qrio.control.res",
    { payload: { a: 1 } },
    [{ type: ActionType.QrioControlRes, control_res: { payload: { a: 1 } } }],
  ],
  ["qrio.read_log.res", {}, [{ type: ActionType.QrioReadLogRes }]],
  ["ble_macro.scan.res", {}, [{ type: ActionType.BleMacroScanRes }]],
  ["ble_macro.exec.res", {}, [{ type: ActionType.BleMacroExecRes }]],
  ["ble_macro.sesame5.exec.res", {}, [{ type: ActionType.BleMacroSesame5ExecRes }]],
  [
    "matter.commissionee.fabric.updated",
    {},
    [{ type: ActionType.StreamMatterCommissioneeFabricUpdated, device: { id: "hub" } }],
  ],
  ["ping", {}, []],
  ["constructor", {}, []],
])("%s %j", (type, members, expected) => {
  receive({ type, ...members });
  expect(actions).toMatchObject(expected);
  expect(actions).toHaveLength(expected.length);
});

it.each([
  ["f", 77],
  ["c", 25],
  [undefined, 25],
] as const)("a temperature for a user of unit %s", (temp_unit, val) => {
  store.dispatch(loginDone("token", { user: { temp_unit } }));
  receive({ type: "sensor", metric: "te", val: 25 });
  expect(actions.at(-1)).toMatchObject({ type: ActionType.StreamSensor, sensor: { val } });
});

it("a found node counts only when the cloud makes a fuel cell with its heater of it", async () => {
  const Detect = vi.spyOn(client, "DetectEchonetLiteApplianceGroup");
  Detect.mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error("offline"));
  Detect.mockResolvedValueOnce({ type: "EchonetLiteApplianceGroup", modelType: "EL_ENE_FARM" } as never);
  for (let event = 0; event < 3; event += 1) receive({ type: "el.detect.node", payload: {} });
  const answers = () =>
    (actions as ActionOf<"DetectEchonetLiteAppliance">[]).filter(
      ({ type }) => type === ActionType.DetectEchonetLiteAppliance,
    );
  await vi.waitFor(() => expect(answers()).toHaveLength(3));
  expect(answers().flatMap((action) => action.detectApplianceAndScanResponse ?? [])).toMatchObject([
    { type: "EchonetLiteApplianceGroup", setupImage: "ico_ene_farm" },
  ]);
});
