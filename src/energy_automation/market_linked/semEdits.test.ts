import { expect, it } from "vitest";

import { AutomationJepxSem } from "@/model/energyAutomation";

import {
  estimatedSettings,
  withAdjustType,
  withAppliance,
  withLogic,
  withNewAction,
  withThreshold,
  withTrigger,
} from "./semEdits";

const acting = (...ids: string[]) =>
  new AutomationJepxSem({
    trigger: { id: "t", type: "automatic", automatic: { logic: "max3h" } },
    actions: ids.map((id) => ({ appliance: { id }, adjust_type: "stop" })),
  });
const home = (...ids: string[]) => ids.map((id) => ({ id }));

it("starts each type of trigger at its default, without the other's parameter", () => {
  const stored = acting();
  const manual = withTrigger(stored, "manual");
  expect(manual.trigger).toStrictEqual({ id: "t", type: "manual", manual: { threshold: 16 } });
  expect(withLogic(manual, "max1h")).toBe(manual);
  expect(withTrigger(withThreshold(manual, 30), "manual").trigger.manual).toEqual({ threshold: 30 });
  expect(withTrigger(manual, "automatic").trigger).toStrictEqual({
    id: "t",
    type: "automatic",
    automatic: { logic: "max2h" },
  });
  expect(stored).toEqual(acting());
});

it.each([
  ["a free air conditioner", withAppliance(acting("a", "b"), 0, "c"), ["c stop", "b stop"]],
  ["its own air conditioner", withAppliance(acting("a", "b"), 0, "a"), ["b stop"]],
  ["one more", withNewAction(acting("b"), home("b", "a", "c")), ["b stop", "a adjust1"]],
  ["one more than there are", withNewAction(acting("a", "b"), home("a", "b")), ["a stop", "b stop"]],
  ["one more with none free", withNewAction(acting("a", "a"), home("a")), ["a stop", "a stop", " adjust1"]],
])("changes the actions for %s", (_, { actions }, expected) => {
  expect(actions.map(({ appliance, adjustType }) => `${appliance.id} ${adjustType}`)).toEqual(expected);
});

it.each([
  ["the order of the actions", acting("b", "a"), 3, false],
  ["the notification", acting("a", "b").with({ notification: "always" }), 3, false],
  ["the area", acting("a", "b"), 4, true],
  ["the period", withLogic(acting("a", "b"), "max1h"), 3, true],
  ["an action", withAdjustType(acting("a", "b"), 1, "fan"), 3, true],
])("knows whether %s needs a new estimate", (_, edited, area, isNeeded) => {
  expect(estimatedSettings(edited, area) !== estimatedSettings(acting("a", "b"), 3)).toBe(isNeeded);
});
