export * from "./automationIcons";
