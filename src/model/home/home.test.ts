/*
 * Checks how dashboards, members, countries and settings are read, above all with missing, unknown
 * or unreadable values. The dashboard cases share one small builder of home JSON, which leaves out
 * the updatable hubs.
 */
import { expect, it, vi } from "vitest";

import {
  Dashboard,
  getFormattedDateFromCountry,
  getHomeUserLocationStatusLabel,
  HomeUser,
  toHomeDashboard,
  toHomeDashboardJson,
  toSettings,
  userCountryName,
} from ".";
import { appliances, scenes } from "../../../simulator/world/samples";

const home = (id: string, controls: object[] = []) => ({
  home: { id, name: id, users: [], area: 3, features: ["jepx_sem"] },
  dashboard: { devices: [], controls, widgets: [] },
});

// An id that matches no home, an empty id and no id at all fall back to the first home in the
// list.
it.each([
  ["b", "b"],
  ["gone", "a"],
  ["", "a"],
  [undefined, "a"],
])("opens for the requested home %j the home %s", (requested, expected) => {
  expect(new Dashboard({ homes: [home("a"), home("b")] }, requested).home.id).toBe(expected);
});

it("refuses a dashboard without a home", () => {
  expect(() => new Dashboard({ homes: [] }, "")).toThrow("the dashboard has no home");
});

it("logs an item that can't be built without its content, and passes over unknown kinds", () => {
  // The spy silences the log and records its calls, so it must be restored at the end of the test.
  const log = vi.spyOn(console, "log").mockImplementation(() => undefined);
  const { dashboard } = toHomeDashboard(
    home("a", [
      { type: "appliance", payload: { ...appliances.TV, type: "TOASTER" } },
      { type: "shortcut", payload: {} },
      { type: "scene", payload: scenes.morning },
    ]),
  );
  // The toaster throws while it is built and the shortcut gives undefined, so the scene alone is
  // left of three items.
  expect(dashboard.controls.map(({ payload }) => payload.id)).toEqual(["scene-morning"]);
  // Comparing the whole list of calls also proves that the unknown "shortcut" was not logged.
  expect(log.mock.calls).toEqual([
    [
      'failed to parse dashboard control: {"type":"appliance","payload":{"id":"tv-living-room","type":"TOASTER"}}',
      "unknown appliance type: TOASTER",
    ],
  ]);
  log.mockRestore();
});

it("writes a home back with an empty list of updatable hubs", () => {
  const json = home("a");
  // The input has no updatable_devices. Reading takes that as an empty list, and writing puts the
  // list out even when it is empty.
  const written = { ...json, dashboard: { ...json.dashboard, updatable_devices: [] } };
  expect(toHomeDashboardJson(toHomeDashboard(json))).toEqual(written);
});

it("keeps the moment a member joined", () => {
  const user = { id: "u", nickname: "Aki", role: "guest", location_state: "at_home" };
  const joinedAt = (joined_at: string) => new HomeUser({ ...user, joined_at }).toJson().joined_at;
  expect(joinedAt("2024-03-05T18:05:00+09:00")).toBe("2024-03-05T09:05:00.000Z");
  expect(joinedAt("soon")).toBeUndefined();
});

it("names a member's whereabouts", () => {
  // "constructor" is a name that plain objects inherit, so a lookup that ignored ownership would
  // take it for a state.
  const labels = ["away_from_home", "", "constructor", undefined].map(getHomeUserLocationStatusLabel);
  expect(labels).toEqual(["Away from home", "-", "-", "-"]);
});

it.each([
  ["JP", "Japan", "2024/03/05"],
  ["US", "United States", "03-05-2024"],
  ["NZ", "New Zealand", "05/03/2024"],
  ["OTHERS", "Other", "05/03/2024"],
  ["FR", "FR", "05/03/2024"],
])("writes for %s the name %s and the date %s", (code, name, date) => {
  expect(userCountryName(code)).toBe(name);
  // Month 2 is March, as months count from 0. The date is made and formatted in local time, so the
  // result is the same in any time zone.
  expect(getFormattedDateFromCountry(new Date(2024, 2, 5), code)).toBe(date);
});

it("reads settings whose voice assistants are missing", () => {
  expect(toSettings({ homes: [home("a").home], smartspeakers: { alexa: null } })).toMatchObject({
    homes: [{ id: "a" }],
    smartspeakers: { alexa: { homes: [] }, google: { homes: [] } },
  });
});
