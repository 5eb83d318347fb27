import { describe, expect, it } from "vitest";

import { Automation } from "@/model/automation";
import type { JsonObject } from "@/model/json";
import type { AppAction } from "@/store/action";

import * as edit from ".";
import { automationActions, automations } from "../../../simulator/world/samples";
import { buildAutomationFromAutomationState, differsFrom, isAutomationStateValid } from "./workingCopy";

type Name = keyof typeof automations;

const sample = (name: Name, more: JsonObject = {}) => new Automation({ ...automations[name], ...more });
const triggerOf = (name: Name, more?: JsonObject) => sample(name, more).triggers[0]!;
const after = (automation: Automation | undefined, ...actions: AppAction[]) =>
  actions.reduce(edit.automationReducer, edit.automationReducer(undefined, edit.initAutomation(automation)));

describe("editing", () => {
  it("turns the notification on when the last action goes, not before", () => {
    const remove = edit.removeAutomationAction(0);
    expect(after(sample("nonmovement"), remove)).toMatchObject({
      notification: "never",
      actions: [{ type: "light" }],
    });
    expect(after(sample("nonmovement"), remove, remove)).toMatchObject({
      notification: "always",
      actions: [],
    });
  });

  it.each([
    ["datetime", { time: false, home: true }],
    ["location_exit", { time: true, home: false }],
    ["location_enter_home", { time: true, home: false }],
    ["humidity_over", { time: true, home: true }],
  ] as const)("keeps only the conditions that suit a %s trigger", (name, kept) => {
    const { filterDatetime, filters } = after(
      sample("temperature_over"),
      edit.updateAutomationFilterType("location_everyone_out"),
      edit.updateAutomationTrigger(triggerOf(name)),
    );
    expect({ time: filterDatetime !== undefined, home: filters.length > 0 }).toEqual(kept);
  });

  it("saves the actions of a newer version as they came, and counts them", () => {
    const future = { id: "1", type: "teleport", action: { to: "moon" } };
    const state = after(sample("datetime", { actions: [future] }));
    expect(isAutomationStateValid(state)).toBe(true);
    expect(buildAutomationFromAutomationState(state)?.toJson().actions).toEqual([future]);
  });

  const newer = { id: "newer", type: "teleport", action: { to: "moon" } };
  const newest = { ...newer, id: "newest" };
  const { slowstart_aircon: cool, scene, sesame_bot: coffee } = automationActions;
  it.each([
    ["the first", [cool, newer, scene, coffee], [0], ["", "newer", scene.id, coffee.id]],
    ["the one before it", [coffee, cool, newer, scene], [1], [coffee.id, "", "newer", scene.id]],
    ["the one after it", [coffee, newer, cool, scene], [1], [coffee.id, "newer", "", scene.id]],
    ["both neighbours", [cool, newer, newest, coffee], [0, 1], ["", "newer", "newest", ""]],
    ["the last", [newer, scene, cool], [1], ["newer", scene.id, ""]],
    ["one between it and the others", [coffee, cool, newer], [1], [coffee.id, "", "newer"]],
    ["all but the last", [cool, newer, cool, coffee], [0, 1], ["", "newer", "", coffee.id]],
  ])("keeps the actions in their order when Eco Start was switched for %s", (_, actions, switched, ids) => {
    const replace = switched.map((index) => {
      const [action] = sample("datetime", { actions: [{ ...cool, id: "" }] }).actions;
      return edit.updateAutomationAction(action!, index);
    });
    const saved = buildAutomationFromAutomationState(after(sample("datetime", { actions }), ...replace));
    expect(saved?.with({ id: "saved" }).actionIds).toEqual(ids);
  });

  it("builds no record without a trigger", () => {
    expect(buildAutomationFromAutomationState(after(undefined))).toBeUndefined();
  });
});

it.each<[string, Name, JsonObject, boolean]>([
  ["a sensor that only notifies", "humidity_under", {}, true],
  ["a sensor that does nothing", "humidity_under", { notification: "never" }, false],
  ["a time that only notifies", "datetime", { actions: [], notification: "always" }, false],
  ["five actions", "movement", { actions: Array(5).fill(automations.movement.actions[0]) }, true],
  ["six actions", "movement", { actions: Array(6).fill(automations.movement.actions[0]) }, false],
  ["no name", "movement", { name: "" }, false],
  ["a name of blanks", "movement", { name: " " }, true],
  ["no trigger", "movement", { triggers: [] }, false],
])("judges %s", (_, name, more, isValid) => {
  expect(isAutomationStateValid(after(sample(name, more)))).toBe(isValid);
});

const [warm] = automations.temperature_over.triggers as [{ trigger: { device: JsonObject } }];
const [signal] = automations.temperature_over.actions;
const [newSignal] = sample("temperature_over", { actions: [{ ...signal, id: "" }] }).actions;
const warmWith = (changes: JsonObject) =>
  edit.updateAutomationTrigger(
    triggerOf("temperature_over", { triggers: [{ ...warm, trigger: { ...warm.trigger, ...changes } }] }),
  );

it.each<[string, AppAction[], boolean]>([
  [
    "a switch flipped twice",
    [edit.toggleAutomationNotification(), edit.toggleAutomationNotification()],
    false,
  ],
  ["newer readings of the hub", [warmWith({ device: { ...warm.trigger.device, newest_events: {} } })], false],
  ["another hub", [warmWith({ device: { ...warm.trigger.device, id: "other" } })], true],
  ["an action that has no id yet", [edit.updateAutomationAction(newSignal!, 0)], false],
  ["another threshold", [warmWith({ value: 29 })], true],
  ["a stay-at-home filter", [edit.updateAutomationFilterType("location_everyone_out")], true],
  ["the time filter removed", [edit.updateAutomationFilterDatetime(undefined)], true],
  ["another interval", [edit.updateAutomationIntervalLevel(2)], true],
  ["the trigger removed", [edit.removeAutomationTrigger()], true],
])("tells whether %s is a change", (_, actions, isChange) => {
  const stored = sample("temperature_over");
  expect(differsFrom(after(stored, ...actions), after(stored))).toBe(isChange);
});
