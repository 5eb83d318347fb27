export * from "./AutomationEnergy";
export * from "./ecoCute";
export * from "./evcd";
export * from "./labels";
export * from "./marketLinked";
export * from "./storageBattery";
