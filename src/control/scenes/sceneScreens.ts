import type { EditableType } from "@/automation/shared/editors/ActionEditor";

/** Each kind of appliance has its own screen for choosing an action. */
export const SCENE_EDITORS = {
  AC: "SceneAC",
  IR: "SceneIR",
  TV: "SceneTV",
  LIGHT: "SceneLight",
  MORNIN_PLUS: "SceneZarovuRoru",
  LIGHT_PROJECTOR: "SceneLightProjector",
  BLE_PRIVATE: "SceneBlePrivate",
} as const satisfies Record<EditableType, string>;

export type SceneEditorRoute = (typeof SCENE_EDITORS)[EditableType];
