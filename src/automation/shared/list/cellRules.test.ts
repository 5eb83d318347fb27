import { expect, it } from "vitest";

import { Automation } from "@/model/automation";
import { toHomeDashboard } from "@/model/home";
import { homeDashboardJson, homeJson, locationAutomationJson } from "@/store/testing";

import { automations } from "../../../../simulator/world/samples";
import { getAutomationAlert, triggeredBy } from "./cellRules";

const users = [
  { id: "user", nickname: "Aki" },
  { id: "other", nickname: "Ben" },
];
const account = {
  user: users[0],
  homes: [toHomeDashboard({ ...homeDashboardJson("one"), home: homeJson("one", { users }) })],
  homeLocationAvailable: true,
  allowDeviceLocation: true,
  allowHomeLocation: true,
};

it.each([
  ["an own place", locationAutomationJson("a"), { allowDeviceLocation: false }, "error"],
  ["another member's place", locationAutomationJson("a", ["other"]), { allowDeviceLocation: false }, "none"],
  ["a home without a location", automations.location_exit_home, { homeLocationAvailable: false }, "error"],
  ["a home location that isn't joined", automations.location_exit_home, { allowHomeLocation: false }, "warn"],
  ["a time", automations.datetime, { allowDeviceLocation: false }, "none"],
])("marks %s", (_, json, lacking, alert) => {
  expect(getAutomationAlert(new Automation(json), { ...account, ...lacking })).toBe(alert);
  expect(getAutomationAlert(new Automation(json), account)).toBe("none");
});

it("names the user first, and nobody who has left the home", () => {
  const automation = new Automation(locationAutomationJson("a", ["other", "gone", "user"]));
  expect(triggeredBy(automation, account)).toBe("Triggered by Aki (Me), Ben");
});
