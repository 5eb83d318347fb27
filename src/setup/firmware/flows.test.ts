import { describe, expect, it } from "vitest";

import { Device } from "@/model/device";
import { playFlow } from "@/store/flow/testing";
import {
  type BlufiDeviceStatus,
  BlufiStateCondition as Condition,
  initialBlufiState,
} from "@/store/slices/blufi";
import { deviceJson } from "@/store/testing";

import { cloudUpdateFlow } from "./cloudUpdateFlow";
import { fotaFlow } from "./fotaFlow";

const NOT_FOUND = { type: "fail", err: expect.stringMatching(/^The target device was not found/) };
const source = { host: "cloud", ssl: true, path: "/new.bin", checksum: "0", checksum_alg: "sha256" };

const status = (
  fota: Partial<BlufiDeviceStatus["fota"]>,
  more: Partial<BlufiDeviceStatus> = {},
): BlufiDeviceStatus => ({
  network: 3,
  fota: { status: 0, error: 0, progress: 0, ...fota },
  running: "ota_0",
  version: "Tavelo-0W1/1.0.2",
  model: "Ovra3",
  sn: "0W125030002956",
  address: Uint8Array.of(1, 2, 3, 0x3b, 0x5d, 0xff),
  ...more,
});

const connected = { condition: Condition.Connected, connectPeripheralID: "hub" };
const disconnected = { condition: Condition.Disconnected, connectPeripheralID: undefined, status: undefined };

const check = (first?: BlufiDeviceStatus) =>
  playFlow(fotaFlow, { step: "waiting" }, { ...initialBlufiState, ...connected, status: first });

function update(first = status({})) {
  const flow = check(first);
  flow.send({ type: "latest", source });
  flow.effects();
  return flow;
}

describe("the update over Bluetooth", () => {
  it.each([
    ["ota_0", "1.0.2", { type: "complete", skipped: true }],
    ["factory", undefined, { type: "fail", err: "An unexpected error occurred." }],
  ])("asks for the status that it lacks, and has nothing to install on %s", (running, version, ending) => {
    const flow = check();
    expect(flow.effects()).toContainEqual({ type: "askStatus" });
    flow.see({ status: status({}, { running }) });
    flow.send({ type: "latest", source: { ...source, host: "" } });
    expect(flow.effects()).toEqual([{ type: "lookUp", model: "Ovra3", version }, ending]);
  });

  it.each([
    ["ota_1", { type: "complete", skipped: false }],
    ["ota_0", { type: "fail", err: "Failed to update software" }],
  ])("reconnects after the restart and judges by the image, %s", (running, ending) => {
    const flow = update();
    flow.see({ status: status({ status: 6 }) });
    flow.see({ status: status({ status: 6 }) });
    flow.see(disconnected);
    flow.pass(19_999);
    expect(flow.effects()).toEqual([{ type: "disconnect", id: "hub" }]);
    flow.pass(1);
    flow.see(connected);
    flow.pass(5_000);
    flow.see({ status: status({}, { running }) });
    expect(flow.effects()).toEqual([{ type: "connect", id: "hub" }, { type: "askStatus" }, ending]);
  });

  it("scans three times for a Matter hub, under its name only", () => {
    const flow = update(status({}, { model: "Ovra-nano1" }));
    flow.see(disconnected);
    for (const delay of [20_000, 10_000, 10_000]) {
      flow.pass(delay);
      expect(flow.effects()).toEqual([{ type: "scan", model: "Ovra-nano1" }]);
      flow.see({ scanning: true });
      flow.see({
        scanning: false,
        peripherals: [{ id: "other", name: "Tavelo-0W13B5DF0", advertising: {} }],
      });
    }
    expect(flow.effects()).toEqual([NOT_FOUND]);
  });

  it("is not stopped by the error of an earlier try, but gives up on a hub that falls silent", () => {
    const flow = update(status({ status: 1, error: 3 }));
    flow.see({ wifiScanning: true });
    flow.pass(200_000);
    flow.see({ status: status({ status: 4, progress: 10 }) });
    flow.pass(299_999);
    expect(flow.effects()).toEqual([]);
    flow.pass(1);
    expect(flow.effects()).toEqual([NOT_FOUND]);
  });
});

describe("the update through the cloud", () => {
  const open = () => playFlow(cloudUpdateFlow, "Wait", { progress: undefined, isUpdated: false });

  it("follows the progress, each change of which buys time, and tells its opener once", () => {
    const flow = open();
    const steps = [0, 100, 40].map((progress) => {
      flow.pass(99_000);
      flow.see({ progress });
      return flow.state();
    });
    expect(steps).toEqual(["FotaProgress", "WaitFirmwareUpdate", "WaitFirmwareUpdate"]);
    flow.see({ isUpdated: true });
    flow.send({ type: "started" });
    flow.close();
    expect(flow.effects().slice(1)).toEqual([
      { type: "tellSuccess" },
      { type: "dismissed", reason: "firmware_updated" },
    ]);
  });

  it("goes on with an update that still runs when the application comes back", () => {
    const flow = open();
    flow.sleep(300_000);
    flow.send({ type: "foregrounded" });
    flow.send({ type: "asked" });
    flow.see({ isUpdated: true });
    expect(flow.effects().slice(1)).toEqual([{ type: "askCloud" }, { type: "tellSuccess" }]);
  });

  it.each([
    ["a success", new Device(deviceJson("hub")), "tellSuccess", "firmware_updated"],
    ["a time-out, which no success follows", undefined, "tellTimeout", "other"],
  ])("asks the cloud after a long silence, and tells of %s", (_, device, ending, reason) => {
    const flow = open();
    flow.pass(100_000);
    flow.send({ type: "asked", device });
    flow.see({ isUpdated: true });
    flow.close();
    expect(flow.effects().slice(1)).toEqual([
      { type: "askCloud" },
      { type: ending },
      { type: "dismissed", reason },
    ]);
  });
});
