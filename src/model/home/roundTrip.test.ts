/*
 * Checks that records come back unchanged after being written and read, and that damage to one
 * item doesn't spread. The first part runs the simulator's samples through the builder of their
 * kind. The second puts damaged copies between sound items, builds whole dashboards from them and
 * also calls methods that the screens' data must withstand.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";

import {
  applianceGroup,
  appliances,
  devices,
  sceneActions,
  scenes,
  widgets,
} from "../../../simulator/world/samples";
import { ApplianceBase, ApplianceGroupBase } from "../appliance";
import { isObject, type JsonObject, type JsonValue } from "../json";
import { Scene, toSceneAction } from "../scene";
import { toControlItem } from "./controlItems";
import { toHomeDashboard, toHomeDashboardJson } from "./HomeDashboard";
import { toWidget } from "./widgets";

type Kind = [
  name: string,
  json: JsonObject,
  build: (json: JsonObject) => { toJson(): JsonObject } | undefined,
];

// An action's copy of a partner's appliance leaves out the model.
const actions = Object.entries(sceneActions).map(([name, { action, ...json }]): [string, JsonObject] => {
  // The model is taken out and, for other actions, put back last, because the written text is
  // compared field by field in order.
  const { model, ...appliance } = action.appliance as JsonObject;
  const isPartner = name === "sesame_bot" || name === "ble_private_macro";
  return [
    name,
    { ...json, action: { ...action, appliance: isPartner ? appliance : { ...appliance, model } } },
  ];
});
/**
 * The scene gets the adjusted actions, since its own JSON must also equal what is written.
 */
const scene: JsonObject = { ...scenes.everything, actions: actions.map(([, json]) => json) };

const controls: JsonObject[] = [
  ...Object.values(appliances).map((payload) => ({ type: "appliance", payload })),
  { type: "appliance_group", payload: applianceGroup },
  { type: "scene", payload: scene },
];

/**
 * Each entry pairs a sample with the function that reads it, so a new kind of record needs an
 * entry here to be covered.
 */
const kinds: Kind[] = [
  ...Object.entries(appliances).map(([type, json]): Kind => [type, json, ApplianceBase.parse]),
  ["EL_ENE_FARM", applianceGroup, ApplianceGroupBase.parse],
  ...actions.map(([type, json]): Kind => [`scene action ${type}`, json, toSceneAction]),
  ["scene", scene, (json) => new Scene(json)],
  ...controls.map((json): Kind => [`control item ${json.type as string}`, json, toControlItem]),
  ...Object.values(widgets).map((json): Kind => [`widget ${json.type}`, json, toWidget]),
];

it.each(kinds)("%s survives writing and reading", (_, json, build) => {
  const record = build(json);
  const written = record?.toJson() ?? {};
  expect(written).toEqual(json);

  // Going through text drops undefined members, as JSON can't hold them.
  const again = build(JSON.parse(JSON.stringify(written)) as JsonObject);
  expect(again).toEqual(record);
  // toEqual ignores the class of an object, so the constructors are compared separately.
  expect(again?.constructor).toBe(record?.constructor);
  // Editors detect changes by comparing JSON strings, so the order of the fields matters too.
  expect(JSON.stringify(again?.toJson())).toBe(JSON.stringify(written));
});

describe("a damaged dashboard", () => {
  // The void keeps the spy from being returned, because Vitest would take a returned function for
  // a clean-up and call it.
  beforeEach(() => void vi.spyOn(console, "log").mockImplementation(() => undefined));
  afterEach(() => void vi.restoreAllMocks());

  const home = { id: "home", name: "Home", users: [], area: 3, features: [] };
  const dashboardOf = (items: JsonValue[], cards: JsonValue[] = []) => ({
    home,
    dashboard: { devices: [devices.Ovra3], updatable_devices: [], controls: items, widgets: cards },
  });

  // The random numbers have a fixed seed, so that a failure can be reproduced.
  let seed = 1;
  const random = (below: number) => {
    // The product stays below 2^53, so it is exact. From 1 the seed goes to 48271 and then to
    // 182605794, and it never reaches 0.
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  const rubbish = (): JsonValue | undefined =>
    [undefined, null, 0, -1.5, "", "constructor", "-", true, [], [null], [[]], {}, { type: "button" }][
      random(13)
    ];

  /** Returns a copy in which one randomly chosen place holds rubbish. */
  function damage(value: JsonValue | undefined): JsonValue | undefined {
    // For a list these keys are its indexes as strings, which is why the index is turned into a
    // string below.
    const keys = typeof value === "object" && value !== null ? Object.keys(value) : [];
    // The bound is at least 1, as a remainder by 0 would be NaN. Without keys this reads keys[0],
    // which is undefined, and the value itself is replaced.
    const key = keys[random(Math.max(keys.length, 1))];
    // One time in six the descent stops early, so whole branches are replaced as well as single
    // values.
    if (key === undefined || random(6) === 0) return rubbish();
    if (Array.isArray(value))
      return value.map((item, index) => (String(index) === key ? (damage(item) ?? null) : item));
    return isObject(value) ? { ...value, [key]: damage(value[key]) } : rubbish();
  }

  it("loses the damaged items and keeps their neighbours", () => {
    const neighbour = { type: "appliance", payload: appliances.IR };
    const items = [...controls, ...Object.values(widgets)];
    for (let round = 0; round < 1500; round++) {
      // The rounds take the items in turn and damage each copy twice. A result of undefined
      // becomes null, which a JSON list can hold.
      const damaged = damage(damage(items[round % items.length])) ?? null;
      const built = toHomeDashboard(
        dashboardOf([neighbour, damaged, neighbour], [widgets.ovra, damaged, widgets.ovra]),
      );
      const written = toHomeDashboardJson(built);

      // The two neighbours must remain; the damaged item may still be buildable and make a third.
      expect(built.dashboard.controls.length).toBeGreaterThanOrEqual(2);
      expect(built.dashboard.controls.at(-1)?.toJson()).toEqual(neighbour);
      expect(built.dashboard.widgets.at(-1)?.toJson()).toEqual(widgets.ovra);
      // What was written after the loss must itself be stable when it is read and written again.
      expect(JSON.stringify(toHomeDashboardJson(toHomeDashboard(written)))).toBe(JSON.stringify(written));
      for (const { payload } of built.dashboard.controls) {
        if (payload instanceof Scene) continue;
        // The results of these calls don't matter, only that none of them throws on damaged data.
        if (payload.type === "LIGHT_PROJECTOR") payload.buttons();
        if (payload.type === "AC") {
          payload.settings.settingLabel(payload);
          payload.getVisibleExtras();
          payload.newSelectedMode(0);
        }
      }
    }
  });

  // Damage to these parts is not skipped like a bad control or widget: it fails the whole
  // dashboard.
  it.each([
    ["no users", { ...dashboardOf([]), home: { ...home, users: undefined } }],
    ["a hub that is none", { home, dashboard: { devices: [null], controls: [], widgets: [] } }],
    ["no controls", { home, dashboard: { devices: [], widgets: [] } }],
  ])("fails with %s", (_, json) => {
    expect(() => toHomeDashboard(json)).toThrow(TypeError);
  });
});
