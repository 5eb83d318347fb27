import { beforeEach, describe, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { Scene } from "@/model/scene";
import { Alert } from "@/platform/alert";
import { initialSlices, type RootState } from "@/store/rootState";
import { createTestStore, deviceJson, homeDashboard } from "@/store/testing";

import { addEntries } from "./addSheet";
import { pressScene } from "./pressScene";
import { openZeelLinking } from "./zeelLinking";

const opened = vi.hoisted(() => [] as { screen: string }[]);
vi.mock("@/navigation/go", async (original) => ({
  ...(await original<object>()),
  openIn: (_root: string, screen: string) => opened.push({ screen }),
}));

const hub = (id: string, serial_number: string) => deviceJson(id, { serial_number });
const ovra3 = hub("ovra3", "7W300000000001");
const ovraE = hub("ovraE", "9W1000000001");

describe("what the add sheet offers", () => {
  const appliance = "Add new appliance";
  const energy = ["Add new ECHONET Lite device", "Connect to smart meter"];
  it.each([
    ["an empty home", [ovra3], false, [appliance]],
    ["a home with appliances", [ovra3], true, [appliance, "Add new scene"]],
    ["a home with an energy hub alone", [ovraE], true, energy],
    ["a home with both", [ovraE, ovra3], true, [appliance, ...energy, "Add new scene"]],
    [
      "a home whose hub is unknown",
      [deviceJson("new", { serial_number: "", firmware_version: "" })],
      true,
      [],
    ],
  ])("%s", (_, devices, hasControls, titles) => {
    const home = homeDashboard("one", { devices });
    const entries = addEntries({ home: home.home, devices: home.dashboard.devices, hasControls });
    expect(entries.map(({ title }) => title)).toEqual(titles);
  });
});

it("runs a scene once for a double tap, and again for a later one", async () => {
  const send = vi.spyOn(client, "SendScene").mockResolvedValue([{}, undefined]);
  const { store } = createTestStore();
  vi.useFakeTimers({ toFake: ["Date"] });
  const press = (id: string) => store.dispatch(pressScene(new Scene({ id, name: id, actions: [] })));
  for (const [id, wait] of [
    ["sleep", 300],
    ["sleep", 900],
    ["sleep", 100],
    ["wake", 0],
  ] as const) {
    await press(id);
    vi.advanceTimersByTime(wait);
  }
  expect(send.mock.calls).toEqual([["sleep"], ["sleep"], ["wake"]]);
  vi.useRealTimers();
});

describe("on the way to another screen", () => {
  vi.spyOn(Alert, "alert").mockImplementation(() => {});

  beforeEach(() => {
    opened.length = 0;
  });

  it.each([
    ["the owner", "user", ["SelectDevice"]],
    ["a guest", "somebody else", []],
  ])("%s links the home with the retailer, or asks the owner", (_, id, screens) => {
    const { home } = homeDashboard("one");
    openZeelLinking({
      ...initialSlices,
      account: { ...initialSlices.account, home, user: { id } },
    } as RootState);
    expect(opened.map(({ screen }) => screen)).toEqual(screens);
  });
});
