/*
 * Checks which alert a list cell shows and whom it names as triggering the automation. Both tests
 * use one account, whose homes differ in whether they have a location and whether the user has
 * joined it.
 */
import { expect, it } from "vitest";

import { Automation } from "@/model/automation";
import { toHomeDashboard } from "@/model/home";
import type { JsonObject } from "@/model/json";
import { homeDashboardJson, homeJson, locationAutomationJson } from "@/store/testing";

import { automations } from "../../../../simulator/world/samples";
import { getAutomationAlert, triggeredBy } from "./cellRules";

const users = [
  { id: "user", nickname: "Aki" },
  { id: "other", nickname: "Ben" },
];
const toEntry = (id: string, more: JsonObject) =>
  toHomeDashboard({ ...homeDashboardJson(id), home: homeJson(id, { users, ...more }) });
const location = { latitude: 35, longitude: 139, radius: 200 };
const one = toEntry("one", { location });
/**
 * The user belongs to this home but has given it no location permission, which leads to "warn"
 * instead of "error".
 */
const apart = [{ id: "user", location_state: "no_permission" }];
const homes = [one, toEntry("placeless", {}), toEntry("apart", { location, users: apart })];
const account = { user: users[0], home: one.home, homes, allowDeviceLocation: true };
/**
 * Only the home's id varies between these automations, so differing results come from the homes.
 */
const atHome = (home: string) => ({ ...automations.location_exit_home, home });

// The last two columns are the alerts with and without the device's location permission. Another
// member's place stays at "none" in both, because this user's phone isn't involved.
it.each([
  ["an own place", locationAutomationJson("a"), "none", "error"],
  ["another member's place", locationAutomationJson("a", ["other"]), "none", "none"],
  ["the current home", atHome("one"), "none", "error"],
  ["another home without a location", atHome("placeless"), "error", "error"],
  ["another home whose location isn't joined", atHome("apart"), "warn", "error"],
  ["a time", automations.datetime, "none", "none"],
])("marks %s", (_, json, alert, withoutPermission) => {
  const automation = new Automation(json);
  expect(getAutomationAlert(automation, account)).toBe(alert);
  expect(getAutomationAlert(automation, { ...account, allowDeviceLocation: false })).toBe(withoutPermission);
});

it("names the user first, and nobody who has left the home", () => {
  // "user" comes last here but is named first. "gone" matches no member and is dropped, which
  // leaves Ben.
  const automation = new Automation(locationAutomationJson("a", ["other", "gone", "user"]));
  expect(triggeredBy(automation, account)).toBe("Triggered by Aki (Me), Ben");
});
