export * from "./Automation";
export * from "./AutomationFilterDatetime";
export * from "./settings";
export * from "./suggestions";
