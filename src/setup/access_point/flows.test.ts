import { describe, expect, it } from "vitest";

import { Device } from "@/model/device";
import { DeviceCode } from "@/model/home";
import { OvraProvisioningState as Hub, OvraStatus } from "@/model/ovraStatus";
import { playFlow } from "@/store/flow/testing";
import { deviceJson } from "@/store/testing";

import { joinFlow } from "./joinFlow";
import { keysFlow } from "./keysFlow";

const hub = (state: number, more = {}) => ({ ovraStatus: new OvraStatus({ state, ...more }) });
const types = (flow: { effects: () => { type: string }[] }) => flow.effects().map(({ type }) => type);

describe("joining the access point", () => {
  function scan() {
    const networks = ["weak", "first", "second"].map((ssid, index) => ({ ssid, rssi: index ? -40 : -80 }));
    const flow = playFlow(
      joinFlow,
      { step: "initial", joinsInApp: true, isFocused: true },
      { connectedToOvra: false, networks },
    );
    flow.send({ type: "startPressed" });
    flow.send({ type: "joined" });
    flow.see({ connectedToOvra: true });
    flow.send({ type: "localNetworkSettled" });
    flow.send({ type: "scanned" });
    flow.send({ type: "foregrounded" });
    expect(flow.effects()).toEqual([
      ...["join", "askLocalNetwork", "bind", "scan"].map((type) => ({ type })),
      { type: "select", ssid: "first" },
    ]);
    return flow;
  }

  it("scans once however often it is asked, and not again behind the form", () => {
    const flow = scan();
    flow.see(hub(Hub.WaitForTouch));
    flow.send({ type: "blurred" });
    flow.see({ connectedToOvra: false });
    flow.see({ connectedToOvra: true });
    flow.pass(60_000);
    expect(types(flow)).toEqual(["openForm", "leave", "bind"]);
  });

  it("does not move on under its time-out alert", () => {
    const flow = scan();
    flow.pass(30_000);
    flow.see(hub(Hub.WaitForPost));
    expect(types(flow)).toEqual(["tellTimeout"]);
  });
});

describe("handing over the keys", () => {
  const keys = { selectedNetwork: { ssid: "home", password: "secret" }, deviceCode: new DeviceCode("code") };
  const open = (statusAge = 0) =>
    playFlow(keysFlow, { retryCount: 0, statusAge }, { ...keys, ...hub(Hub.WaitForPost) });

  it("posts eleven times", () => {
    const flow = open();
    for (let round = 0; round < 11; round += 1) {
      flow.send({ type: "failed" });
      flow.pass(1000);
    }
    expect(types(flow)).toEqual([...Array<string>(11).fill("post"), "fail"]);
  });

  it("asks the cloud after 40 seconds without news from a hub whose answer got lost", () => {
    const flow = open(39_000);
    flow.see(hub(Hub.Processing, { device_code: 1 }));
    flow.send({ type: "failed" });
    flow.pass(39_000);
    expect([flow.state().status, ...types(flow)]).toEqual([
      "Ovra is connecting to the Wi-Fi network",
      "post",
    ]);
    flow.pass(61_000);
    expect(flow.effects()).toEqual([{ type: "leaveAnyway" }, { type: "fail", reason: 301 }]);
  });

  it.each([
    [
      "the hub's failure",
      [hub(Hub.Idle, { reason: 202 }), { newestStreamDevice: new Device(deviceJson("new")) }],
      "fail",
    ],
    ["the new device", [{ newestStreamDevice: new Device(deviceJson("new")) }, hub(Hub.Idle)], "complete"],
  ])("ends once, with %s", (_, changes, ending) => {
    const flow = open();
    flow.send({ type: "left" });
    for (const change of changes) flow.see(change);
    flow.pass(120_000);
    expect(types(flow)).toEqual(["post", ending]);
  });
});
