/*
 * Checks the texts of `describeAction` against the simulator's sample actions. Each sample is
 * parsed into a model object and paired by id with a parsed appliance, or with none, as if the
 * appliance had left the home.
 */
import { expect, it } from "vitest";

import { ApplianceBase } from "@/model/appliance";
import { toAutomationAction } from "@/model/automationAction";
import { Scene } from "@/model/scene";

import {
  airConditioners,
  appliances as records,
  automationActions,
} from "../../../../simulator/world/samples";
import { describeAction } from "./describeAction";

/**
 * If both sample sets had the same key, the air conditioner's record would replace the other one.
 */
const appliances = Object.values({ ...records, ...airConditioners }).map(ApplianceBase.parse);

/**
 * An unknown sample throws, so the failure names it. A scene's action has no appliance, so its
 * lookup finds none even with `isAtHome` set.
 */
const describeSample = (name: keyof typeof automationActions, isAtHome = true) => {
  const action = toAutomationAction(automationActions[name]);
  if (!action) throw new Error(`${name} is unknown`);
  const { appliance } = automationActions[name].action as { appliance?: { id: string } };
  return describeAction(action, isAtHome ? appliances.find(({ id }) => id === appliance?.id) : undefined);
};

it.each([
  ["aircon", "warm, 22°, Fan Speed auto, Direction vertical auto, Direction horizontal auto"],
  ["slowstart_aircon", "warm, 22°, Fan Speed auto, Direction vertical auto, Direction horizontal auto"],
  ["tv_signal", "Sound bar"],
  ["tv", "Power"],
  ["light", "On"],
  ["light_projector", "Night light"],
  ["mornin_plus", "Open, Left, Right"],
  ["sesame_bot", "click"],
  ["ble_private_macro", "Power"],
  ["scene", ""],
] as const)("describes %s", (name, text) => {
  expect(describeSample(name)).toBe(text);
});

it("describes what an appliance did that is gone, as far as the action itself tells", () => {
  const names = ["tv_signal", "aircon", "tv", "light_projector", "mornin_plus", "ble_private_macro"] as const;
  expect(names.map((name) => describeSample(name, false))).toEqual(["Sound bar", "", "", "", "", ""]);
});

it("uses the longer text of a projector's button without a label, and knows no button that is gone", () => {
  const projector = appliances.find(({ type }) => type === "LIGHT_PROJECTOR");
  // The button's name is put into a copy of the sample, and a scene parses the result. If the
  // scene dropped the action, `press` would return undefined and the comparison would fail instead
  // of passing as an empty text.
  const press = (button: string) => {
    const { light_projector } = automationActions;
    const json = { ...light_projector, action: { ...light_projector.action, params: { button } } };
    const [action] = new Scene({ id: "", name: "", actions: [json] }).actions;
    return action && describeAction(action, projector);
  };
  expect(["bright-up", "gone"].map(press)).toEqual(["Brighter", ""]);
});
