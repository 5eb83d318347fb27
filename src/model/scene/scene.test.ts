/*
 * Checks how a Scene reads its actions from JSON and writes them back. The samples are mixed, so
 * that known actions, actions of unknown types and newly added ones meet in one list. The later
 * tests cover the class chosen for a signal, the exact JSON of the core fields, and input that
 * must be refused.
 */
import { expect, it, vi } from "vitest";

import { Scene, SceneActionLight, SceneActionTVIr, SceneCore } from ".";
import { automationActions, sceneActions } from "../../../simulator/world/samples";

const json = { id: "", name: "Evening", home: "home", image: "no icon", interval_level: 0 };

it("keeps the actions of newer versions out of sight and out of danger", () => {
  const log = vi.spyOn(console, "log").mockImplementation(() => undefined);
  const { slowstart_aircon, scene: nested } = automationActions;
  const scene = new Scene({
    ...json,
    actions: [slowstart_aircon, sceneActions.tv, nested, sceneActions.tv_signal],
  });

  expect(scene.actions.map(({ type }) => type)).toEqual(["tv", "signal"]);
  expect(log.mock.calls.map(([line]) => String(line).slice(0, 21))).toEqual(
    Array(2).fill("unknown SceneAction: "),
  );
  // The empty id stands for an action that has just been added. Dropping the first known action
  // removes tv, while the two unknown ones must stay before the signal and the new light must come
  // last.
  const added = { ...sceneActions.light, id: "" };
  const edited = scene.with({ actions: [...scene.actions.slice(1), new SceneActionLight(added)] });
  expect(edited.toJson().actions).toEqual([slowstart_aircon, nested, sceneActions.tv_signal, added]);
  log.mockRestore();
});

it("tells learned signals apart by their appliance, and forgets unknown icons", () => {
  const { action, ...rest } = sceneActions.tv_signal;
  const signal = { id: "signal", name: "Power", image: "no icon", extra: 1 };
  const scene = new Scene({ ...json, actions: [{ ...rest, action: { ...action, signal } }] });
  expect(scene.actions[0]).toBeInstanceOf(SceneActionTVIr);
  // The member `extra` must survive the round trip, while the image "no icon" comes back as an
  // empty string.
  expect(scene.toJson().actions).toMatchObject([{ action: { signal: { ...signal, image: "" } } }]);
});

it("writes what it was given, with the level 0 and without absent members", () => {
  // Comparing text instead of objects makes the order of the members count as well.
  expect(JSON.stringify(new SceneCore({ ...json, actions: [] }).toJson())).toBe(JSON.stringify(json));
  expect("interval_level" in new SceneCore({ ...json, interval_level: undefined }).toJson()).toBe(false);
});

// These types are known, so a broken action throws instead of being left out like an unknown one.
it.each([
  ["no actions", undefined],
  ["an action without content", [{ id: "", type: "tv" }]],
  ["an action without an appliance", [{ id: "", type: "signal", action: {} }]],
])("can't be built with %s", (_, actions) => {
  expect(() => new Scene({ ...json, actions })).toThrow(TypeError);
});
