import { describe, expect, it } from "vitest";

import { Device } from "@/model/device";
import { DeviceCode } from "@/model/home";
import { playFlow } from "@/store/flow/testing";
import {
  type BlufiDeviceStatus,
  BlufiStateCondition as Condition,
  FotaStep,
  initialBlufiState,
} from "@/store/slices/blufi";
import { OvraESetupConnectingStep as Step } from "@/store/slices/setup";
import { deviceJson } from "@/store/testing";

import { findHubFlow } from "./findHubFlow";
import { provisionFlow } from "./provisionFlow";
import { reconnectFlow } from "./reconnectFlow";

const status = (more: Partial<BlufiDeviceStatus>) =>
  ({ sn: "7W325110004217", version: "", ...more }) as BlufiDeviceStatus;

describe("finding the hub", () => {
  const hub = (id: string, hasDeviceToken: boolean) => ({
    id,
    advertising: {
      parsedData: {
        type: "ovra_blufi",
        serial: "",
        color: "white",
        hasDeviceToken,
        needAuth: false,
      } as const,
    },
  });

  function scan(...peripherals: ReturnType<typeof hub>[]) {
    const flow = playFlow(
      findHubFlow,
      { hasBegun: false },
      { ...initialBlufiState, step: Step.Scanning, scanning: true },
    );
    flow.effects();
    flow.see({ peripherals, scanning: false });
    return flow;
  }

  it("passes over hubs that are set up", () => {
    expect(scan(hub("old", true), hub("new", false), hub("newer", false)).effects()).toEqual([
      { type: "connect", id: "new" },
    ]);
    expect(scan(hub("old", true)).effects()).toMatchObject([{ failure: { help: "notFound" } }]);
  });

  it.each([
    ["a hub that lists no networks", "7W325110004217"],
    ["a model that has no name", "7W223010093312"],
  ])("gives up on %s after a minute, and only once", (_, sn) => {
    const flow = scan(hub("new", false));
    flow.see({ step: Step.Connecting });
    flow.see({ condition: Condition.Connected });
    flow.see({ step: Step.GetStatus, status: status({ sn }) });
    flow.pass(59_999);
    flow.effects();
    flow.pass(1);
    flow.see({ condition: Condition.OnError, errorReason: 4 });
    expect(flow.effects()).toMatchObject([{ failure: { help: "timeout" } }]);
  });
});

describe("provisioning", () => {
  const device = new Device(deviceJson("new"));
  const failure = (message: string) => ({ type: "fail", words: { message } });

  const open = (seen = {}) =>
    playFlow(
      provisionFlow,
      { step: "joining", hub: { serial: device.serial_number } },
      {
        ...initialBlufiState,
        deviceDisplayName: "Hub",
        deviceCode: new DeviceCode("code"),
        selectedNetwork: { ssid: "home", password: "" },
        ...seen,
      },
    );

  function register() {
    const flow = open();
    flow.pass(200);
    flow.see({ status: status({ network: 3 }) });
    flow.see({ fota: { step: FotaStep.Complete, skipped: true } });
    flow.send({ type: "codeCreated" });
    expect(flow.effects().map(({ type }) => type)).toEqual([
      "forgetUpdate",
      "sendNetwork",
      "createCode",
      "sendCode",
    ]);
    return flow;
  }

  it("tells of a failure that arose before it opened", () => {
    const flow = open({ condition: Condition.OnError, errorReason: 1 });
    flow.pass(60_000);
    expect(flow.effects()).toMatchObject([{ words: { title: "Connecting Error" } }]);
  });

  it.each([
    [{ deviceCodeResponse: 0 }, { newestStreamDevice: device }],
    [{ newestStreamDevice: device }, { deviceCodeResponse: 0 }],
  ])("completes on the hub's word and the cloud's, in either order", (first, second) => {
    const flow = register();
    flow.see(first);
    expect(flow.effects()).toEqual([]);
    flow.see(second);
    flow.pass(60_000);
    expect(flow.effects()).toEqual([{ type: "complete", device }]);
  });

  it.each([
    ["joins", 3, "updating"],
    ["is refused by", 0, "ended"],
  ])(
    "hears at its own request that a hub which was on the Wi-Fi before %s the new network",
    (_, network, step) => {
      const flow = open({ status: status({ network: 3 }) });
      flow.pass(200);
      flow.see({ status: status({ network: 3 }) });
      expect(flow.state().step).toBe("joining");
      flow.pass(5_000);
      flow.see({ status: status({ network }) });
      flow.pass(60_000);
      expect(flow.state().step).toBe(step);
    },
  );

  it("sends the same code again, within the same 30 seconds, and not after they are over", () => {
    const flow = register();
    flow.see({ deviceCodeResponse: 1 });
    flow.pass(27_000);
    flow.see({ deviceCodeResponse: 4 });
    flow.pass(60_000);
    flow.send({ type: "asked" });
    expect(flow.effects()).toEqual([
      { type: "sendCode", code: "code" },
      { type: "askCloud" },
      failure("Timeout occurred while registering Hub.Error code: 20004"),
    ]);
  });

  it("completes with the hub that the cloud knows, after the news that it has its token already", () => {
    const flow = register();
    flow.see({ deviceCodeResponse: 7 });
    flow.send({ type: "asked", device });
    expect(flow.effects()).toEqual([{ type: "askCloud" }, { type: "complete", device }]);
  });

  const lost = { condition: Condition.OnError, errorReason: 4 };

  it("gives a hub that it has lost the time to register", () => {
    const flow = register();
    flow.see(lost);
    flow.pass(29_000);
    flow.see({ newestStreamDevice: device });
    expect(flow.effects()).toEqual([{ type: "complete", device }]);
  });

  it("tells of the lost connection when the hub has not registered without it", () => {
    const flow = register();
    flow.see(lost);
    flow.pass(30_000);
    flow.send({ type: "asked" });
    expect(flow.effects()).toMatchObject([{ type: "askCloud" }, { words: { title: "Connecting Error" } }]);
  });

  it("asks the cloud on return from the background, and goes on when the hub is not there yet", () => {
    const flow = register();
    flow.see({ deviceCodeResponse: 1 });
    flow.sleep(60_000);
    flow.send({ type: "foregrounded" });
    flow.send({ type: "asked" });
    expect(flow.effects()).toEqual([{ type: "sendCode", code: "code" }, { type: "askCloud" }]);
    flow.send({ type: "foregrounded" });
    flow.send({ type: "asked", device });
    flow.send({ type: "asked" });
    expect(flow.effects()).toEqual([{ type: "askCloud" }, { type: "complete", device }]);
  });

  it("is not completed by another hub of the household", () => {
    const flow = register();
    flow.see({ deviceCodeResponse: 0 });
    flow.see({ newestStreamDevice: new Device(deviceJson("other", { serial_number: "7W325110009999" })) });
    expect(flow.effects()).toEqual([]);
  });

  it("ends at once when the hub refuses for good", () => {
    const flow = register();
    flow.see({ deviceCodeResponse: 3 });
    flow.pass(60_000);
    expect(flow.effects()).toEqual([failure("Failed to register Hub. Error code: 20003")]);
  });
});

function reconnect() {
  const flow = playFlow(
    reconnectFlow,
    { step: "idle" },
    { condition: Condition.Disconnected, status: undefined },
  );
  flow.send({ type: "wanted" });
  flow.see({ condition: Condition.Connecting });
  return flow;
}

it.each<[string, Condition | undefined, string[]]>([
  ["goes on once the hub has told its status again", Condition.Connected, ["connect", "askStatus", "goOn"]],
  ["gives up at a failure", Condition.OnError, ["connect", "giveUp"]],
  ["gives up when nothing happens", undefined, ["connect", "giveUp"]],
])("a lost connection %s", (_, condition, done) => {
  const flow = reconnect();
  if (condition !== undefined) flow.see({ condition });
  if (condition === Condition.Connected) flow.see({ status: status({}) });
  flow.pass(15_000);
  expect(flow.effects().map(({ type }) => type)).toEqual(done);
});

it("waits longer for a hub that it has reached again, unless it loses that, too", () => {
  const flow = reconnect();
  flow.pass(14_000);
  flow.send({ type: "reached" });
  flow.pass(29_000);
  expect(flow.effects()).toEqual([{ type: "connect" }]);
  flow.see({ condition: Condition.Disconnected });
  expect(flow.effects()).toEqual([{ type: "giveUp" }]);
});
