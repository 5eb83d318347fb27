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
    flow.send({ type: "scanned", scan: 1 });
    flow.send({ type: "foregrounded" });
    expect(flow.effects()).toEqual([
      ...["join", "askLocalNetwork", "bind"].map((type) => ({ type })),
      { type: "scan", scan: 1 },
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

  it("ends a scan with the access point, joins it again, and ignores the late end of the first scan", () => {
    const flow = playFlow(
      joinFlow,
      { step: "scanning", joinsInApp: true, isFocused: true, scans: 1 },
      { connectedToOvra: true, networks: [] },
    );
    flow.see({ connectedToOvra: false });
    flow.send({ type: "retry" });
    flow.send({ type: "joined" });
    flow.send({ type: "localNetworkSettled" });
    flow.send({ type: "scanFailed", scan: 1 });
    expect([flow.state().step, ...types(flow)]).toEqual([
      "scanning",
      "leave",
      "tellScanFailure",
      "join",
      "askLocalNetwork",
      "scan",
    ]);
  });

  it.each([
    [false, ["scan", "leave", "tellScanFailure"]],
    [true, ["scan"]],
  ])("ends a scan after ten seconds unless the phone has seen the access point: %s", (isSeen, done) => {
    const flow = playFlow(
      joinFlow,
      { step: "joining", joinsInApp: true, isFocused: true, dontAskLocalNetowrkPrivacy: true },
      { connectedToOvra: false, networks: [] },
    );
    flow.send({ type: "joined" });
    if (isSeen) flow.see({ connectedToOvra: true });
    flow.pass(10_000);
    expect(types(flow).filter((type) => type !== "bind")).toEqual(done);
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
    playFlow(
      keysFlow,
      { retryCount: 0, statusAge },
      { connectedToOvra: true, ...keys, ...hub(Hub.WaitForPost) },
    );

  it.each([
    ["gives up on a hub that is still there", true, ["fail"]],
    ["waits for the cloud when the hub has gone, maybe with the keys", false, []],
  ])("posts eleven times, and %s", (_, connectedToOvra, ending) => {
    const flow = open();
    flow.see({ connectedToOvra });
    for (let round = 0; round < 11; round += 1) {
      flow.send({ type: "failed" });
      flow.pass(1000);
    }
    flow.pass(58_000);
    expect(types(flow)).toEqual([...Array<string>(11).fill("post"), ...ending]);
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
    flow.send({ type: "asked" });
    flow.send({ type: "foregrounded" });
    expect(flow.effects()).toEqual([
      { type: "leaveAnyway" },
      { type: "askCloud" },
      { type: "fail", reason: 301 },
    ]);
  });

  it("completes on return from the background, once the hub may have its keys", () => {
    const flow = open();
    flow.send({ type: "foregrounded" });
    flow.send({ type: "left" });
    flow.sleep(90_000);
    flow.send({ type: "foregrounded" });
    flow.send({ type: "asked" });
    flow.send({ type: "asked", device: new Device(deviceJson("new")) });
    expect(types(flow)).toEqual(["post", "askCloud", "complete"]);
  });

  it("is not completed by another hub of the household", () => {
    const flow = open();
    flow.see(hub(Hub.WaitForPost, { mac: "10:52:1C:0D:5A:01" }));
    flow.see({ newestStreamDevice: new Device(deviceJson("a", { mac_address: "10:52:1c:0d:5a:02" })) });
    flow.see({ newestStreamDevice: new Device(deviceJson("b", { mac_address: "10:52:1c:0d:5a:01" })) });
    expect(flow.effects()).toMatchObject([{ type: "post" }, { type: "complete", device: { id: "b" } }]);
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
