/*
 * Finds the editor for an appliance's type in a table and renders it with the props unchanged. The
 * type guard reads the same table, so what counts as editable and what has an editor can't drift
 * apart.
 */
import type { ComponentType } from "react";

import type { ActionableApplianceType, ApplianceBase } from "@/model/appliance";
import { Screen } from "@/ui/screen";

import type { ActionEditorProps } from "./editorContract";
import { AirConActionEditor } from "./kinds/AirConActionEditor";
import { BlePrivateActionEditor } from "./kinds/BlePrivateActionEditor";
import { IrActionEditor } from "./kinds/IrActionEditor";
import { LightActionEditor } from "./kinds/LightActionEditor";
import { LightProjectorActionEditor } from "./kinds/LightProjectorActionEditor";
import { TVActionEditor } from "./kinds/TVActionEditor";
import { ZarovuRoruActionEditor } from "./kinds/ZarovuRoruActionEditor";

/** The actions of these appliances leave the user a choice. A SESAME bot only clicks. */
export type EditableType = Exclude<ActionableApplianceType, "BLE_SESAME_BOT">;

/**
 * Each editor must accept the appliance class of its own key, and a newly editable type does not
 * compile until it has an entry.
 */
type Editors = {
  [Type in EditableType]: ComponentType<ActionEditorProps<Extract<ApplianceBase, { type: Type }>>>;
};

const EDITORS = {
  AC: AirConActionEditor,
  BLE_PRIVATE: BlePrivateActionEditor,
  IR: IrActionEditor,
  LIGHT: LightActionEditor,
  LIGHT_PROJECTOR: LightProjectorActionEditor,
  MORNIN_PLUS: ZarovuRoruActionEditor,
  TV: TVActionEditor,
} satisfies Editors;

/**
 * Only the table's own keys count, so an inherited name such as "toString" is not taken for a
 * type.
 */
export const isEditableType = (type: string | undefined): type is EditableType =>
  type !== undefined && Object.hasOwn(EDITORS, type);

/** Lets the user choose what an action does with the appliance. */
export function ActionEditor(props: ActionEditorProps<ApplianceBase>) {
  const { type } = props.appliance;
  // TypeScript can't tie the editor found to the appliance in `props`, hence the cast. It holds
  // because both follow from the same `type`. Without an editor the screen stays empty.
  const Editor = isEditableType(type)
    ? (EDITORS[type] as ComponentType<ActionEditorProps<ApplianceBase>>)
    : undefined;
  return <Screen scroll={false}>{Editor && <Editor {...props} />}</Screen>;
}
