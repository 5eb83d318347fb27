/*
 * Checks that automations and their time filters survive reading and writing, and that they are
 * described correctly. Small builders make appliances, which fill a table of actions, which in
 * turn fills one complete automation; most tests spread that automation and change a single field.
 * The filter tests depend on the local time zone and on today's date, so some of them replace
 * both. A hook after each test undoes the stubbed zone and the silenced log.
 */
import { afterEach, describe, expect, it, vi } from "vitest";

import {
  Automation,
  AutomationFilterDatetime,
  AutomationSharedResponse,
  concernsUser,
  descriptionAutomationFilterDatetime,
} from ".";
import { toWeekdayFlags } from "../automationTrigger";
import type { JsonObject } from "../json";

const model = { id: "m", manufacturer: "", remote_name: "", series: "", name: "", image: "", country: "JP" };
/**
 * The id and the nickname derive from the type, so "AC" gives "AC-1" and "My AC", which a test
 * below expects as the action's name.
 */
const appliance = (type: string) => ({
  id: `${type}-1`,
  device: { id: "hub-1" },
  nickname: `My ${type}`,
  image: "",
  type,
});
const withModel = (type: string) => ({ ...appliance(type), model });
const params = { temp: "26", mode: "cool", vol: "auto", dir: "", dirh: "", button: "" };
/**
 * The icon must be one that the application knows, because an unknown one would be written back as
 * an empty string and break the round trip.
 */
const signal = { id: "s", name: "On", image: "ico_on" };
const scene = { id: "scene-1", name: "Good night", home: "home-1", image: "ico_play", interval_level: 0 };

/** The table pairs one action of each kind with the class that it must become. */
const actions: [string, JsonObject][] = [
  ["AutomationActionAircon", { id: "1", type: "aircon", action: { appliance: withModel("AC"), params } }],
  [
    "AutomationActionSlowStartAircon",
    {
      id: "2",
      type: "slowstart_aircon",
      action: { appliance: withModel("AC"), payload: { params, duration: 1800 } },
    },
  ],
  ["AutomationActionTVSignal", { id: "3", type: "signal", action: { appliance: withModel("TV"), signal } }],
  [
    "AutomationActionLightSignal",
    { id: "4", type: "signal", action: { appliance: withModel("LIGHT"), signal } },
  ],
  ["AutomationActionSignal", { id: "5", type: "signal", action: { appliance: appliance("IR"), signal } }],
  [
    "AutomationActionTV",
    { id: "6", type: "tv", action: { appliance: withModel("TV"), params: { button: "io" } } },
  ],
  [
    "AutomationActionLight",
    { id: "7", type: "light", action: { appliance: withModel("LIGHT"), params: { button: "on" } } },
  ],
  [
    "AutomationActionLightProjector",
    {
      id: "8",
      type: "light_projector",
      action: { appliance: withModel("LIGHT_PROJECTOR"), params: { button: "on" } },
    },
  ],
  [
    "AutomationActionZarovuRoru",
    {
      id: "9",
      type: "mornin_plus",
      action: {
        appliance: appliance("MORNIN_PLUS"),
        params: { hi_speed_mode: "off", mornin_plus_ids: "a,b", command: "open" },
      },
    },
  ],
  [
    "AutomationActionSesameBot",
    {
      id: "10",
      type: "sesame_bot",
      action: { appliance: appliance("BLE_SESAME_BOT"), params: { control_type: "click" } },
    },
  ],
  ["AutomationActionScene", { id: "11", type: "scene", action: { scene } }],
  [
    "AutomationActionBlePrivate",
    {
      id: "",
      type: "ble_private_macro",
      action: { appliance: appliance("BLE_PRIVATE"), ble_private_macro: { id: "x" } },
    },
  ],
];

/**
 * The keys stand in the order in which toJson writes them, since a test compares both as strings.
 * The trigger is a geofence, which the test about the phone's place relies on.
 */
const json: JsonObject = {
  id: "rule-1",
  name: "Evening",
  home: "home-1",
  is_active: true,
  triggers: [{ id: "t", type: "location_exit_home", trigger: {} }],
  actions: actions.map(([, action]) => action),
  filters: [{ type: "location_everyone_out" }],
  filter_datetime: {
    all_day: false,
    ...toWeekdayFlags({ monday: true }),
    start_time: "23:00",
    end_time: "02:30",
  },
  interval_level: 0,
  notification: "never",
  recommend_automation_id: "r",
};

// Without this, a stubbed zone would leak into the later tests that set none and expect fixed
// local times.
afterEach(() => {
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
});

describe("an automation", () => {
  it("is written back as it came, with a class for each kind of action", () => {
    const automation = new Automation(json);
    // Three entries share the type "signal" and differ in their appliance, so this also shows that
    // the appliance's type helps to choose the class.
    expect(automation.actions.map((action) => action.constructor.name)).toEqual(
      actions.map(([name]) => name),
    );
    // Strings are compared because toEqual would overlook a changed order of keys.
    expect(JSON.stringify(automation.toJson())).toBe(JSON.stringify(json));
    // Entry 0 is named after its appliance's nickname, and entry 10, the scene, after the scene
    // itself.
    expect([automation.actions[0]?.action.name(), automation.actions[10]?.action.name()]).toEqual([
      "My AC",
      "Good night",
    ]);
  });

  it("writes an empty action list and no time filter, and leaves empty origins out", () => {
    const written = new Automation({
      triggers: [],
      filter_datetime: null,
      shared_automation_id: "",
    }).toJson();
    // The missing filter is written as an explicit null, unlike the empty origin, which must not
    // appear with a value.
    expect(written).toEqual({ triggers: [], actions: [], filter_datetime: null });
  });

  it("hides actions of a newer version, but keeps them through every change", () => {
    // The spy keeps the expected message out of the test output and counts it.
    const log = vi.spyOn(console, "log").mockReturnValue();
    const newer = { id: "n", type: "teleport", action: { to: "moon" } };
    // Entry 5 is the TV action; the fallback only satisfies the type checker.
    const known = actions[5]?.[1] ?? {};
    // The unknown action comes first on purpose: if unknown actions were simply appended when
    // writing, the order checked below would be wrong.
    const automation = new Automation({ ...json, actions: [newer, known] });
    expect(automation.actions).toHaveLength(1);
    // The count is checked at this point because the second reading below logs the same action
    // again.
    expect(log).toHaveBeenCalledOnce();
    expect(automation.with({ name: "Night" }).toJson()).toEqual({
      ...json,
      name: "Night",
      actions: [newer, known],
    });
    // A second round trip must change nothing more.
    expect(new Automation(automation.toJson()).toJson()).toEqual(automation.toJson());
  });

  it("drops a filter that is none", () => {
    // Only entries that aren't objects are dropped, so a filter with an empty type stays.
    expect(new Automation({ ...json, filters: [null, { type: "" }] }).filters).toEqual([{ type: "" }]);
  });

  it("drops icons that nobody can draw", () => {
    const odd = {
      id: "1",
      type: "signal",
      action: { appliance: appliance("IR"), signal: { ...signal, image: "odd" } },
    };
    const [action] = new Automation({ ...json, actions: [odd] }).actions;
    // The match is partial because the action's JSON also holds the appliance, which doesn't
    // matter here.
    expect(action?.action.toJson()).toMatchObject({ signal: { id: "s", name: "On", image: "" } });
  });

  // Each row breaks one field and gives a part of the expected message. An unknown trigger is
  // refused, whereas an unknown action, as tested above, is kept. The last two rows have a known
  // type but lack the action object or its params.
  it.each([
    [{ triggers: undefined }, "triggers is not a list"],
    [{ triggers: [{ type: "earthquake" }] }, "not support trigger"],
    [{ actions: [{ type: "tv" }] }, "action is not an object"],
    [{ actions: [{ type: "aircon", action: { appliance: withModel("AC") } }] }, "is not an object"],
  ])("is refused with %j", (change, message) => {
    expect(() => new Automation({ ...json, ...change })).toThrow(message);
  });

  it("asks for the phone's place only while it is on", () => {
    const automation = new Automation(json);
    expect([
      automation.activeGeoAutomation(),
      automation.with({ isActive: false }).activeGeoAutomation(),
    ]).toEqual([true, false]);
  });

  // The user counts as concerned when listed, or when nobody is listed. The last row has no list
  // at all, because triggers for the home itself don't carry one.
  it.each([
    ["location_enter", ["me", "other"], true],
    ["location_exit", ["other"], false],
    ["location_enter", [], true],
    ["location_enter_home", undefined, true],
  ])("for %s with the members %j concerns the user: %s", (type, users, expected) => {
    const automation = new Automation({ ...json, triggers: [{ id: "", type, trigger: { users } }] });
    expect(concernsUser(automation, { id: "me" })).toBe(expected);
  });

  it("comes with warnings when somebody shared it", () => {
    // The empty warning and the empty summary matter: they must come back as empty strings and not
    // be left out.
    const shared = {
      automation: json,
      warnings: { trigger: "" },
      view_analytics_event: { name: "e" },
      summary: "",
    };
    expect(new AutomationSharedResponse(shared).toJson()).toEqual(shared);
  });
});

describe("a time filter", () => {
  // The change is spread last, so a test can also switch Monday off. Unless a test sets all_day,
  // the filter has hours.
  const filter = (change: JsonObject) =>
    new AutomationFilterDatetime({ ...toWeekdayFlags({ monday: true }), ...change });

  // The end wraps past midnight, from 23:30 to 00:30, so it may be earlier than the start.
  it("lasts an hour when it has no end", () => {
    expect(filter({ start_time: "23:30" }).toJson()).toMatchObject({
      start_time: "23:30",
      end_time: "00:30",
    });
  });

  // Each row gives the zone, today's date, the saved day and start in UTC, the day and start to be
  // written, and the local day to be shown. In Tokyo, Monday 15:00 UTC is Tuesday 00:00, hence
  // "Tue". In the first Berlin row, Sunday 22:00 UTC was midnight in summer but is 23:00 on Sunday
  // in January; the filter must still mean Monday, so the start moves to 23:00 UTC. Etc/GMT+5 lies
  // five hours behind UTC, despite its plus sign.
  it.each([
    ["Asia/Tokyo", "2026-01-05", "monday", "15:00", "monday", "15:00", "Tue"],
    ["Asia/Tokyo", "2026-01-05", "sunday", "22:00", "sunday", "15:00", "Mon"],
    ["Etc/GMT+5", "2026-01-05", "monday", "05:00", "monday", "05:00", "Mon"],
    // Each of these was a Monday when it was saved, and the clocks have been changed since.
    ["Europe/Berlin", "2026-01-05", "sunday", "22:00", "sunday", "23:00", "Mon"],
    ["Europe/Berlin", "2026-07-06", "sunday", "23:00", "sunday", "22:00", "Mon"],
    ["Europe/London", "2026-01-05", "sunday", "23:00", "monday", "00:00", "Mon"],
    ["Europe/London", "2026-07-06", "monday", "00:00", "sunday", "23:00", "Mon"],
    ["America/New_York", "2026-01-05", "monday", "04:00", "monday", "05:00", "Mon"],
  ])(
    "keeps its whole days: %s on %s, saved as %s %s",
    (zone, date, day, start, writtenDay, start_time, name) => {
      vi.stubEnv("TZ", zone);
      // The date decides whether summer time applies. Only Date is faked, so real timers go on
      // running.
      vi.useFakeTimers({ now: new Date(`${date}T12:00:00Z`), toFake: ["Date"] });
      // The computed key comes after monday: false, so a row whose day is Monday switches it on
      // again.
      const wholeDay = filter({ monday: false, [day]: true, all_day: true, start_time: start });
      expect(descriptionAutomationFilterDatetime(wholeDay)).toBe(name);
      expect(wholeDay.toJson()).toEqual({
        all_day: true,
        ...toWeekdayFlags({ [writtenDay]: true }),
        start_time,
      });
      // The hook after each test doesn't restore the clock, so it is done here.
      vi.useRealTimers();
    },
  );

  // No zone is stubbed, and the expected words need a local time nine hours ahead of UTC: Monday
  // 23:00 to 02:30 becomes Tuesday 08:00 to 11:30. A filter with hours but no end gives an empty
  // text, although toJson would write an end for it.
  it.each([
    [undefined, "Always"],
    [filter({ start_time: "23:00", end_time: "02:30" }), "08:00~11:30, Tue"],
    [filter({ start_time: "23:00" }), ""],
    [filter({ all_day: true, start_time: "15:00" }), "Tue"],
    [filter({ all_day: true, start_time: "15:00", monday: false }), "days are not selected"],
  ])("reads in words %#", (value, words) => {
    expect(descriptionAutomationFilterDatetime(value)).toBe(words);
  });
});
