import type { EditableType } from "@/automation/shared/editors";

/** The screen on which an appliance's action is chosen. */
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
