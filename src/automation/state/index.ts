export { automationReducer, toWorkingCopy } from "./automationReducer";
export * from "./editingActions";
