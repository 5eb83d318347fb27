import { beforeEach, expect, it } from "vitest";

import { clickDraft, draftOf } from "@/automation/shared/actions/actionDraft";
import { ApplianceBase } from "@/model/appliance";
import { Scene, SceneActionTVIr } from "@/model/scene";
import { createTestStore } from "@/store/testing";

import { appliances, automationActions, sceneActions } from "../../../simulator/world/samples";
import { sceneForm, toFormValues, writeSceneAction } from "./sceneForm";

const tv = ApplianceBase.parse(appliances.TV);
const scene = new Scene({
  id: "scene",
  name: "Evening",
  actions: [sceneActions.tv, automationActions.slowstart_aircon, sceneActions.light],
});

let store: ReturnType<typeof createTestStore>["store"];
beforeEach(() => {
  ({ store } = createTestStore());
  store.dispatch(sceneForm.open(toFormValues(scene)));
});
const values = () => sceneForm.values(store.getState());

it("puts a changed action in the place and under the id of the old one, even when its kind changes", () => {
  const [action] = scene.actions;
  if (!action) throw new Error("no action");
  const signal = { id: "signal", name: "Cinema mode" };
  store.dispatch(writeSceneAction(draftOf("signal", tv, { signal }), { index: 0, action }));
  const [changed, untouched] = values()?.actions ?? [];
  expect(changed).toBeInstanceOf(SceneActionTVIr);
  expect(changed).toMatchObject({ id: sceneActions.tv.id, action: { signal } });
  expect(untouched).toBe(scene.actions[1]);
  expect(scene.actions[0]).toBe(action);
});

it("adds a new action at the end, without an id, and keeps what this version can't show", () => {
  store.dispatch(writeSceneAction(clickDraft(ApplianceBase.parse(appliances.BLE_SESAME_BOT))));
  expect(values()?.actions.map(({ id, type }) => [id, type])).toEqual([
    [sceneActions.tv.id, "tv"],
    [sceneActions.light.id, "light"],
    ["", "sesame_bot"],
  ]);
  expect(values()?.unknownActions).toEqual([automationActions.slowstart_aircon]);
});
