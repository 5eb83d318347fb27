import type { EditableType } from "@/automation/shared/editors/ActionEditor";
import type { ApplianceBase } from "@/model/appliance";

const ROUTES = {
  AC: "AutomationAC",
  IR: "AutomationIR",
  TV: "AutomationTV",
  LIGHT: "AutomationLight",
  LIGHT_PROJECTOR: "AutomationLightProjector",
  MORNIN_PLUS: "AutomationZarovuRoru",
  BLE_PRIVATE: "AutomationBlePrivate",
} as const satisfies Record<EditableType, string>;

export type EditorRoute = (typeof ROUTES)[EditableType];

/** A button pusher has no editor, since it can do only one thing. */
export const editorRouteOf = ({ type }: ApplianceBase): EditorRoute | undefined =>
  (ROUTES as Record<string, EditorRoute | undefined>)[type];
