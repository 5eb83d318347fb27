export { DragHandle } from "./DragHandle";
export { KeyboardAwareScrollView } from "./KeyboardAwareScrollView";
export { ReorderableList, type ReorderableRow } from "./ReorderableList";
