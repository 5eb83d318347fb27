export { ActionEditor, type EditableType, isEditableType } from "./ActionEditor";
