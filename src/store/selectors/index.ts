export * from "./appliances";
export * from "./automations";
export * from "./devices";
export * from "./home";
export * from "./partner";
