export { useBackGuard } from "./useBackGuard";
export { useEditedCopy } from "./useEditedCopy";
export { useKeepAwake } from "./useKeepAwake";
export { useLatest } from "./useLatest";
export { askToLeave, useLeaveQuestion } from "./useLeaveQuestion";
export { useOnChange } from "./useOnChange";
export { useOnForeground } from "./useOnForeground";
export { useOnRecovery } from "./useOnRecovery";
export { useWhileFocused } from "./useWhileFocused";
