import { beforeEach, describe, expect, it, vi } from "vitest";

import { URLs } from "@/api/links";
import type { JsonObject } from "@/model/json";
import { Alert } from "@/platform/alert";
import { initialSlices, type RootState } from "@/store/rootState";
import {
  airConJson,
  applianceItem,
  batteryJson,
  deviceJson,
  homeDashboard,
  sceneItem,
} from "@/store/testing";

import { addEntries } from "./addSheet";
import { reviewAfterFirstAppliance } from "./reviewRequest";
import { openZeelLinking } from "./zeelLinking";

const opened = vi.hoisted(() => [] as { screen: string }[]);
vi.mock("@/navigation/go", async (original) => ({
  ...(await original<object>()),
  openIn: (_root: string, screen: string) => opened.push({ screen }),
}));

const hub = (id: string, serial_number: string) => deviceJson(id, { serial_number });
const ovra3 = hub("ovra3", "7W300000000001");
const ovra1 = hub("ovra1", "0400000000001");
const ovraE = hub("ovraE", "9W1000000001");
const airCon = applianceItem(airConJson("ac"));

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

describe("a review is asked for", () => {
  const once = { tryToSetupCount: 1, triedToDisplayReview: false, selectedThemeChanged: false };
  it.each<[string, JsonObject[], JsonObject[], Partial<typeof once>, string | undefined]>([
    ["on the hub's own page", [ovra3], [airCon], {}, URLs.AmazonReviewOvra3],
    ["by the phone's store for an older hub", [ovra1], [airCon], {}, "store"],
    ["never twice", [ovra3], [airCon], { triedToDisplayReview: true }, undefined],
    ["not without a set-up in this run", [ovra3], [airCon], { tryToSetupCount: 0 }, undefined],
    ["not with a second hub", [ovra3, ovra1], [airCon], {}, undefined],
    ["not for a scene", [ovra3], [sceneItem("s")], {}, undefined],
    ["not for an appliance without infrared", [ovra3], [applianceItem(batteryJson("b"))], {}, undefined],
  ])("%s", (_, devices, controls, activity, asked) => {
    const home = homeDashboard("one", { devices, controls });
    const state: RootState = {
      ...initialSlices,
      isAccountRestored: true,
      account: { ...initialSlices.account, homes: [home], home: home.home },
      activityLog: { ...once, ...activity },
    };
    expect(reviewAfterFirstAppliance(state)).toBe(asked);
  });
});
