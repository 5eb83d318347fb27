import { describe, expect, test } from "vitest";

import { AirConParams } from "@/model/aircon";
import { Dashboard, type HomeDashboard } from "@/model/home";

import type { AppAction } from "../action";
import { ActionType } from "../actionTypes";
import { type AccountState, initialAccountState } from "../rootState";
import {
  airConJson,
  applianceItem,
  batteryJson,
  deviceJson,
  homeDashboard,
  homeDashboardJson,
  lightJson,
  sceneItem,
} from "../testing";
import { accountReducer } from "./account";

const homes = [
  homeDashboard("one", {
    devices: [deviceJson("hub"), deviceJson("other")],
    controls: [
      applianceItem(airConJson("ac")),
      applianceItem(lightJson("light")),
      applianceItem(batteryJson("battery")),
      {
        type: "appliance_group",
        payload: {
          ...batteryJson("group"),
          type: "EL_ENE_FARM",
          appliances: [{ ...batteryJson("cell"), type: "EL_FUEL_CELL" }],
        },
      },
      sceneItem("scene"),
    ],
    widgets: [
      { type: "ovra", payload: { device: deviceJson("hub") } },
      { type: "save_ac_energy", payload: {} },
    ],
  }),
  homeDashboard("two"),
];
const state: AccountState = { ...initialAccountState, homes, home: homes[0]!.home };
const reduce = (action: AppAction, from = state) => accountReducer(from, { ...action });

/** Lists the parts of all homes that have been replaced by new objects. */
function renewed(before: HomeDashboard[], after: HomeDashboard[]): string[] {
  return before.flatMap(({ home, dashboard }, index) => {
    const now = after[index]!.dashboard;
    if (now === dashboard) return [];
    return (["devices", "controls", "widgets"] as const).flatMap((part) =>
      dashboard[part].flatMap((item, at) => (item === now[part][at] ? [] : [`${home.id}: ${part} ${at}`])),
    );
  });
}

const sensor = (metric: string, id = "hub") =>
  ({
    type: ActionType.StreamSensor,
    sensor: { device: { id }, metric, val: 25.5, createdAt: new Date("2024-03-01T00:00:00Z") },
  }) satisfies AppAction;

const airConSettings = {
  type: ActionType.AirConSettings,
  applianceId: "ac",
  aircon: {},
  settings: new AirConParams({ temp: "28" }),
  aircon_smart_eco_mode: undefined,
  jepx_sem: undefined,
  auto_sem: undefined,
} as unknown as AppAction;

const echonetLite = (applianceId: string): AppAction => ({
  type: ActionType.EchonetLiteState,
  applianceId,
  state: { charge: 50 },
});

describe("what an event renews", () => {
  test.each<[string, AppAction, string[]]>([
    ["a reading", sensor("te"), ["one: devices 0", "one: widgets 0", "two: devices 0"]],
    [
      "a renamed hub",
      { type: ActionType.Device, device: homes[0]!.dashboard.devices[0]!.with({ name: "Lounge" }) },
      ["one: devices 0", "one: widgets 0", "two: devices 0"],
    ],
    ["a reading that nothing shows", sensor("mo"), []],
    ["a reading of a strange hub", sensor("te", "nobody"), []],
    ["an air conditioner's settings", airConSettings, ["one: controls 0"]],
    [
      "a light's state",
      { type: ActionType.LightState, applianceId: "light", state: { power: "off" } },
      ["one: controls 1"],
    ],
    [
      "a light's state under an air conditioner's id",
      { type: ActionType.LightState, applianceId: "ac", state: { power: "off" } },
      [],
    ],
    ["a battery's state", echonetLite("battery"), ["one: controls 2"]],
    ["the state of a group's member", echonetLite("cell"), ["one: controls 3"]],
  ])("%s", (_, action, expected) => {
    const next = reduce(action);
    expect(renewed(homes, next.homes)).toEqual(expected);
    expect(next === state).toBe(expected.length === 0);
  });

  test("the changed data", () => {
    const read = (action: AppAction) => JSON.parse(JSON.stringify(reduce(action).homes[0]!.dashboard));
    expect(read(sensor("te")).devices[0].newest_events.te).toEqual({
      val: 25.5,
      created_at: "2024-03-01T00:00:00.000Z",
    });
    expect(read(sensor("hu")).widgets[0].payload.device.newest_events).toMatchObject({
      te: { val: 20 },
      hu: { val: 25.5 },
    });
    expect(read(airConSettings).controls[0].payload.settings.temp).toBe("28");
    expect(read(echonetLite("battery")).controls[2].payload.echonetlite.state).toEqual({
      charge: 50,
      mode: "auto",
    });
    expect(read(echonetLite("cell")).controls[3].payload.appliances[0].echonetlite.state.charge).toBe(50);
  });
});

test("a refresh keeps a newer reading, and the event stream replaces any", () => {
  const asked = new Dashboard({ homes: [homeDashboardJson("one")] }, "one");
  const hub = (at: AccountState) => at.homes[0]!.dashboard.devices[0]!;
  const read = reduce(sensor("te"));
  const refreshed = reduce({ type: ActionType.Dashboard, dashboard: asked }, read);
  expect(hub(refreshed).newestTemperature()).toBe(25.5);
  // A hub whose clock was fast for a moment would otherwise show that reading until its time has come.
  const next = { ...sensor("te").sensor, val: 3, createdAt: new Date("2024-02-29T00:00:00Z") };
  expect(hub(reduce({ type: ActionType.StreamSensor, sensor: next }, refreshed)).newestTemperature()).toBe(3);
  const renamed = reduce({ type: ActionType.Device, device: homes[0]!.dashboard.devices[0]! }, refreshed);
  expect(hub(renamed).newestTemperature()).toBe(25.5);

  const newer = { te: { val: 21, created_at: "2024-03-01T00:05:00Z" } };
  const devices = [deviceJson("hub", { newest_events: newer })];
  const dashboard = new Dashboard({ homes: [homeDashboardJson("one", { devices })] }, "one");
  expect(hub(reduce({ type: ActionType.Dashboard, dashboard }, read)).newestTemperature()).toBe(21);
});

test("readings follow the user's unit", () => {
  const temperature = (at: AccountState) => at.homes[0]!.dashboard.devices[0]!.newestTemperature();
  const user = { temp_unit: "c" } as AccountState["user"];
  const read = reduce(sensor("te"), { ...state, user });
  const changed = reduce({ type: ActionType.UpdateProfile, temp_unit: "f" }, read);
  expect(temperature(changed)).toBeCloseTo(77.9);

  // Another phone has changed it: what is stored here is newer, but in the former unit.
  const devices = [deviceJson("hub", { newest_events: { te: { val: 68, created_at: "2024-01-01" } } })];
  const json = { homes: [homeDashboardJson("one", { devices })], user: { temp_unit: "f" } };
  const dashboard = new Dashboard(json, "one");
  expect(temperature(reduce({ type: ActionType.Dashboard, dashboard }, read))).toBe(68);
});

test("an ECHONET Lite error stays until a report without one", () => {
  const error = { applianceId: "battery", props: ["mode"], type: "set" };
  const failed = reduce({ type: ActionType.EchonetLiteSetError, error });
  expect(failed.echonetLiteStateError).toBe(error);
  expect(reduce(echonetLite("battery"), failed).echonetLiteStateError).toBeUndefined();
});

test("a dashboard without automations keeps the stored ones; an empty list empties them", () => {
  const rules = {
    home_appliances: [],
    energy: ["e"],
    recommendations: ["r"],
  } as unknown as AccountState["rules"];
  const dashboard = { homes, home: homes[1]!.home } as never;
  const from = { ...state, rules };
  expect(reduce({ type: ActionType.Dashboard, dashboard }, from)).toMatchObject({
    rules,
    home: { id: "two" },
  });
  const automations = { energy: [] };
  expect(reduce({ type: ActionType.Dashboard, dashboard, automations }, from).rules).toEqual({
    ...rules,
    energy: [],
  });
});

test("the settings' homes follow the dashboard, which is fetched far more often", () => {
  const { home } = homes[0]!;
  const old = { ...state, settings: { ...state.settings, homes: [{ ...home, name: "old" }] } };
  const refreshed = reduce({ type: ActionType.Dashboard, dashboard: { homes, home } as never }, old);
  expect(refreshed.settings.homes).toEqual([home]);
});

test("homes are created, changed and deleted wherever they stand", () => {
  const { home } = homeDashboard("three");
  const created = reduce({ type: ActionType.CreateHome, home });
  expect(reduce({ type: ActionType.CreateHome, home }, created)).toEqual(created);
  expect(created.homes.map((entry) => entry.home.id)).toEqual(["one", "two", "three"]);
  expect(created.settings.homes).toEqual([home]);
  expect(initialAccountState.settings.homes).toEqual([]);

  const updated = reduce({ type: ActionType.UpdateHome, home: { ...homes[0]!.home, name: "new" } }, created);
  expect([updated.home?.name, updated.homes[0]?.home.name]).toEqual(["new", "new"]);

  const linked = {
    ...updated,
    settings: { ...updated.settings, smartspeakers: { alexa: { homes: [home] }, google: { homes: [home] } } },
  };
  const deleted = reduce({ type: ActionType.DeleteHome, home }, linked);
  expect(deleted.homes.map((entry) => entry.home.id)).toEqual(["one", "two"]);
  expect(JSON.stringify(deleted.settings)).not.toContain("three");
});

test("a restored record gets the members that it lacks, and only those", () => {
  const { discover: _lost, ...old } = { ...state, selectedTheme: "dark" as const };
  const restored = accountReducer(old as AccountState, { type: ActionType.Restore });
  expect(restored).toMatchObject({ discover: initialAccountState.discover, selectedTheme: "dark" });
  expect(restored.homes).toBe(homes);
  expect("itemViewed" in restored).toBe(false);
});

test("an event in a household of 20 hubs and 400 appliances takes far less than a millisecond", () => {
  const crowd = homeDashboard("crowd", {
    devices: Array.from({ length: 20 }, (_, index) => deviceJson(`hub ${index}`)),
    controls: Array.from({ length: 400 }, (_, index) => applianceItem(batteryJson(`battery ${index}`))),
  });
  let crowded = { ...state, homes: [crowd] };
  // Unlike the time on the wall, the processor's does not grow on a busy machine.
  const start = process.cpuUsage();
  for (let round = 0; round < 500; round += 1) {
    crowded = reduce(sensor("te", `hub ${round % 20}`), crowded);
    crowded = reduce(echonetLite(`battery ${round % 400}`), crowded);
  }
  const milliseconds = process.cpuUsage(start).user / 1000;
  expect(milliseconds / 1000).toBeLessThan(0.3);
});
