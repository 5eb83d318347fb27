import { describe, expect, test } from "vitest";

import { Automation } from "@/model/automation";
import { toHome } from "@/model/home";
import { Scene } from "@/model/scene";

import * as selectors from ".";
import { type AccountState, initialSlices, type RootState } from "../rootState";
import {
  applianceItem,
  airConJson,
  batteryJson,
  deviceJson,
  homeDashboard,
  homeJson,
  locationAutomationJson,
} from "../testing";

const one = homeDashboard("one", {
  controls: [applianceItem(airConJson("ac")), applianceItem(batteryJson("battery"))],
});
const homes = [one, homeDashboard("two")];

const stateWith = (account: Partial<AccountState>): RootState => ({
  ...initialSlices,
  isAccountRestored: true,
  account: { ...initialSlices.account, ...account },
});

describe("the current home", () => {
  test.each([
    ["no homes at all", { homes: [] }, "", undefined],
    ["no current home: the first one", { homes }, "one", "ac"],
    ["the second home", { homes, home: homes[1]!.home }, "two", undefined],
    ["a home that is gone: an empty one", { homes, home: { ...one.home, id: "gone" } }, "", undefined],
  ])("%s", (_, account, homeId, airConId) => {
    const state = stateWith(account);
    expect(selectors.selectAccount(state)).toMatchObject({
      home: { id: homeId },
      role: "guest",
      country: "JP",
    });
    expect(selectors.getAccountDashboard(state)).toBe(selectors.selectAccount(state).dashboard);
    expect(selectors.selectAirConAppliance(state, "ac").appliance?.id).toBe(airConId);
  });

  test("what a selector doesn't read leaves its result as it is", () => {
    const state = stateWith({ homes });
    const later = { ...state, startup: { ...state.startup, startupAt: 1 } };
    expect(selectors.selectAccount(later)).toBe(selectors.selectAccount(state));
  });
});

test("the role stands in the settings", () => {
  const settings = { ...initialSlices.account.settings, homes: [toHome(homeJson("one"))] };
  const account = { homes, home: one.home, settings, user: { id: "user" } };
  expect(selectors.selectAccount(stateWith(account)).role).toBe("owner");
  expect(selectors.selectHome(stateWith(account), "one").homeUser?.nickname).toBe("Aki");
  expect(selectors.selectHome(stateWith({ ...account, user: { id: "other" } }), "one").role).toBe("guest");
});

test.each([
  [false, false, ""],
  [true, false, "ze_denki"],
  [false, true, "pelmoria"],
  [true, true, "pelmoria,ze_denki"],
])("partner code, retailer %s, utility %s", (retailer, utility, code) => {
  expect(selectors.buildPartner(retailer, utility)).toBe(code);
});

test("automations that concern a hub, by trigger, action or scene", () => {
  const onHub = { ...airConJson("ac"), device: deviceJson("hub") };
  const params = { temp: "26", mode: "cool" };
  const action = { id: "", type: "aircon", action: { appliance: onHub, params } };
  const scene = new Scene({ id: "scene", name: "", actions: [action] });
  const otherScene = new Scene({ id: "other", name: "", actions: [] });
  const sceneAction = (id: string) => ({ id: "", type: "scene", action: { scene: { id, name: "" } } });
  const movement = { id: "", type: "movement", trigger: { device: deviceJson("hub") } };
  const elsewhere = locationAutomationJson("").triggers as never;
  const automations = Object.entries({
    "by trigger": { triggers: [movement], actions: [] },
    "by action": { triggers: elsewhere, actions: [action] },
    "by scene": { triggers: elsewhere, actions: [sceneAction("scene")] },
    "by a scene of another hub": { triggers: elsewhere, actions: [sceneAction("other")] },
  }).map(([id, parts]) => new Automation({ id, ...parts }));
  const found = selectors.filterAutomationsOnDevice(automations, [scene, otherScene], "hub");
  expect(found.map(({ id }) => id)).toEqual(["by trigger", "by action", "by scene"]);
});
