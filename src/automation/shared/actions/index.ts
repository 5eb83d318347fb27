export { ActionCell, type ActionCellProps } from "./ActionCell";
export { type ActionDraft, clickDraft, draftOf } from "./actionDraft";
export { ActionTargetPicker } from "./ActionTargetPicker";
export { AutomationActionCellWrapper, type EcoStartChange } from "./AutomationActionCell";
export { blePrivateControlParamsActionLabel, describeAction } from "./describeAction";
export { SceneActionCell, SceneActionCell2 } from "./SceneActionCell";
