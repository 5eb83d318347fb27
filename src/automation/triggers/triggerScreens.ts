// These screens are loaded together, when the first of them is opened.
export { AutomationTriggerEditWrapScreen } from "./AutomationTriggerEditWrapScreen";
export * from "./sensors/pickerScreens";
export { AutomationTimeAndDaySubTriggerScreen } from "./time/AutomationTimeAndDaySubTriggerScreen";
export * from "./triggerListScreens";
