import { describe, expect, it } from "vitest";

import { URLs } from "@/api/links";
import type { JsonObject } from "@/model/json";
import { initialSlices, type RootState } from "@/store/rootState";
import {
  airConJson,
  applianceItem,
  batteryJson,
  deviceJson,
  homeDashboard,
  sceneItem,
} from "@/store/testing";

import { reviewAfterFirstAppliance } from "./reviewAfterFirstAppliance";

const ovra3 = deviceJson("ovra3", { serial_number: "7W300000000001" });
const ovra1 = deviceJson("ovra1", { serial_number: "0400000000001" });
const airCon = applianceItem(airConJson("ac"));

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
