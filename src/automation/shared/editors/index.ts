export { ActionACView } from "./ActionACView";
export { ActionEditor, type EditableType, isEditableType } from "./ActionEditor";
export type { ActionEditorProps } from "./editorContract";
