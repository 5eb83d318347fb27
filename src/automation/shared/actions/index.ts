export { ActionCell, type ActionCellProps } from "./ActionCell";
export { type ActionDraft, clickDraft, draftOf } from "./actionDraft";
export { ActionTargetPicker } from "./ActionTargetPicker";
export { blePrivateControlParamsActionLabel, describeAction } from "./describeAction";
export { SceneActionCell } from "./SceneActionCell";
