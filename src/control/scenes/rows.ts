import type { ScreenParams } from "@/navigation/params";
import type { Rows } from "@/ui/stack";

import type { SceneEditorRoute } from "./sceneScreens";
import { SceneActionScreen, SceneAppliancesListScreen, SceneIntervalLevelListScreen } from "./stackScreens";

const editor = {
  screen: SceneActionScreen,
  title: ({ appliance }: ScreenParams[SceneEditorRoute]) => appliance.nickname,
};

/** These screens open above the form, for a new scene and for a stored one. */
export const rowsAboveForm = {
  SceneAppliancesList: { screen: SceneAppliancesListScreen, title: "Select Appliance" },
  SceneAC: editor,
  SceneIR: editor,
  SceneTV: editor,
  SceneLight: editor,
  SceneZarovuRoru: editor,
  SceneLightProjector: editor,
  SceneBlePrivate: editor,
  SceneIntervalLevelList: { screen: SceneIntervalLevelListScreen, title: "Interval" },
} satisfies Rows & Record<SceneEditorRoute, unknown>;
