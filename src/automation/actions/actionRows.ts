/*
 * Ties the routes for choosing and editing an automation's action to their screens and titles. The
 * screens' module is imported inside callbacks, not along with this table.
 */
import { lazyScreen, type Rows } from "@/ui/stack";

import type { ActionEditorParams } from "../params";
import type { EditorRoute } from "./editorRoutes";

const screens = () => import("./actionScreens");

const editor = {
  screen: lazyScreen(async () => (await screens()).AutomationActionScreen),
  title: ({ appliance }: ActionEditorParams) => appliance.nickname,
};

/**
 * `satisfies` makes the compiler demand a row for every `EditorRoute`, and the seven that share
 * `editor` change together.
 */
export const actionRows = {
  AutomationControlsScreen: {
    screen: lazyScreen(async () => (await screens()).AutomationControlsScreen),
    title: "Select appliance/scene",
  },
  AutomationSceneDetail: {
    screen: lazyScreen(async () => (await screens()).AutomationSceneDetailScreen),
    title: ({ scene }) => scene.name,
  },
  AutomationAC: editor,
  AutomationIR: editor,
  AutomationTV: editor,
  AutomationLight: editor,
  AutomationLightProjector: editor,
  AutomationZarovuRoru: editor,
  AutomationBlePrivate: editor,
} satisfies Rows & Record<EditorRoute, unknown>;
