export { type ActionDraft, clickDraft, draftOf } from "./actionDraft";
export { ActionTargetPicker } from "./ActionTargetPicker";
export { AutomationActionCellWrapper } from "./AutomationActionCell";
export { SceneActionCell, SceneActionCell2 } from "./SceneActionCell";
