import { expect, it } from "vitest";

import { StreamEventEchonetLiteScanError } from "@/api/stream";
import { Device } from "@/model/device";
import { playFlow } from "@/store/flow/testing";
import { BlufiStateCondition as Condition } from "@/store/rootState";
import { deviceJson } from "@/store/testing";

import { SetupSmartMeterState as Stage } from "./setupStates";
import { type Seen, smartMeterFlow } from "./smartMeterFlow";

const IDLE: Seen = {
  condition: Condition.Disconnected,
  errorReason: undefined,
  status: undefined,
  scanning: false,
  peripherals: [],
  connectPeripheralID: undefined,
  connections: 1,
  scanResponse: undefined,
  scanError: undefined,
  progress: {},
};

const scanError = (type: number, hub = "hub") =>
  new StreamEventEchonetLiteScanError({ type: "el.scan.error", device: deviceJson(hub), error: { type } });

function searching() {
  const device = new Device(deviceJson("hub"));
  const flow = playFlow(smartMeterFlow, { device, stage: Stage.WaitIdAndPassword, retryCount: 0 }, IDLE);
  flow.send({ type: "submitted" });
  flow.see({ scanning: true });
  return { ...flow, done: () => flow.effects().map(({ type }) => type) };
}

function connected() {
  const flow = searching();
  flow.see({ scanning: false, peripherals: ["first", "second"].map((id) => ({ id, advertising: {} })) });
  flow.see({ condition: Condition.Connected, connectPeripheralID: "first" });
  expect(flow.effects().slice(1)).toEqual([{ type: "connect", peripheralId: "first" }, { type: "sendScan" }]);
  const report = (trackingId: string, event: string) =>
    flow.see({ progress: { [trackingId]: { event, progress: 0 } } });
  const startScan = (trackingId: string) => {
    flow.send({ type: "sent", trackingId });
    report(trackingId, "scan_start");
  };
  return { ...flow, report, startScan };
}

it("returns to the form when the hub is not found", () => {
  const flow = searching();
  flow.see({ scanning: false });
  expect(flow.done()).toEqual(["searchHub", "log", "tellHubNotFound"]);
  expect(flow.state().stage).toBe(Stage.WaitIdAndPassword);
});

it.each([
  ["hub", 10001],
  ["timer", 10101],
])(
  "repeats the command five times after time-outs of both kinds, and names the last: %s",
  (last, errorCode) => {
    const flow = connected();
    for (const [index, source] of ["hub", "timer", "timer", "hub", "hub", last].entries()) {
      flow.startScan(`scan ${index}`);
      if (source === "hub") flow.see({ scanError: scanError(1) });
      else flow.pass(40_000);
    }
    expect(flow.done()).toEqual([...Array<string>(5).fill("sendScan"), "disconnect", "log"]);
    expect(flow.state()).toMatchObject({ stage: Stage.Error, error: { errorCode } });
  },
);

it.each<[string, (flow: ReturnType<typeof connected>) => void]>([
  ["the hub gets further", (flow) => flow.report("scan", "scan_found")],
  ["the meter answers", (flow) => flow.see({ scanResponse: { type: "el.scan.res", payload: {} } })],
  ["the user interrupts", (flow) => flow.send({ type: "aborted" })],
])("has no time-out once %s", (_, happen) => {
  const flow = connected();
  flow.startScan("scan");
  flow.pass(39_999);
  happen(flow);
  flow.pass(100_000);
  expect(flow.done()).not.toContain("sendScan");
});

it("asks again, and doesn't count it, when the result may have come while the event stream was closed", () => {
  const flow = connected();
  flow.startScan("scan");
  flow.see({ connections: 2 });
  expect(flow.done()).toEqual(["sendScan"]);
  flow.pass(100_000);
  expect(flow.state()).toMatchObject({ stage: Stage.ScanningSmartmeter, retryCount: 0 });
});

it("hears only its own hub, also after another one has failed", () => {
  const flow = connected();
  flow.see({ scanError: scanError(3, "other") });
  flow.see({ scanResponse: { type: "el.scan.res", device: { id: "other" }, payload: {} } });
  expect(flow.done()).toEqual([]);
  flow.see({ scanError: scanError(3) });
  expect(flow.state().error?.errorCode).toBe(10003);
});

it("tells a Bluetooth failure again when the next attempt meets the same one", () => {
  const flow = searching();
  flow.see({ condition: Condition.OnError, errorReason: 1 });
  flow.send({ type: "tryAgain" });
  flow.send({ type: "submitted" });
  flow.see({ errorReason: undefined });
  expect(flow.state().stage).toBe(Stage.ScanningOvraE);
  flow.see({ errorReason: 1 });
  expect(flow.state()).toMatchObject({ stage: Stage.Error, error: { errorCode: 40001 } });
});

it.each([
  [{ type: "identified", candidate: undefined }, /problem with your smart meter/],
  [{ type: "notIdentified", message: "Network Error" }, /Network Error/],
] as const)("leaves the spinner when the cloud does not know the meter: %o", (answer, body) => {
  const flow = connected();
  flow.see({ scanResponse: { type: "el.scan.res", payload: {} } });
  expect(flow.done()).toEqual(["disconnect", "identify"]);
  flow.send(answer);
  expect(flow.state().error?.body).toMatch(body);
});
