import type { ComponentType } from "react";

import type { ApplianceBase } from "@/model/appliance";
import { Screen } from "@/ui/screen";

import type { ActionEditorProps } from "./editorContract";
import {
  BlePrivateActionEditor,
  IrActionEditor,
  LightActionEditor,
  LightProjectorActionEditor,
  TVActionEditor,
} from "./remoteEditors";
import { AirConActionEditor, ZarovuRoruActionEditor } from "./settingEditors";

type Editors<Type extends ApplianceBase["type"]> = {
  [Key in Type]: ComponentType<ActionEditorProps<Extract<ApplianceBase, { type: Key }>>>;
};

const EDITORS = {
  AC: AirConActionEditor,
  BLE_PRIVATE: BlePrivateActionEditor,
  IR: IrActionEditor,
  LIGHT: LightActionEditor,
  LIGHT_PROJECTOR: LightProjectorActionEditor,
  MORNIN_PLUS: ZarovuRoruActionEditor,
  TV: TVActionEditor,
} satisfies Partial<Editors<ApplianceBase["type"]>>;

/** The appliances whose actions leave the user a choice. */
export type EditableType = keyof typeof EDITORS;

export const isEditableType = (type: string | undefined): type is EditableType =>
  type !== undefined && Object.hasOwn(EDITORS, type);

/** Lets the user choose what an action does with the appliance. */
export function ActionEditor(props: ActionEditorProps<ApplianceBase>) {
  const { type } = props.appliance;
  const Editor = isEditableType(type)
    ? (EDITORS[type] as ComponentType<ActionEditorProps<ApplianceBase>>)
    : undefined;
  return <Screen scroll={false}>{Editor && <Editor {...props} />}</Screen>;
}
