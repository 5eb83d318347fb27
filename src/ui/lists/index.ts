export { DragHandle } from "./DragHandle";
export { ReorderableList, type ReorderableRow } from "./ReorderableList";
