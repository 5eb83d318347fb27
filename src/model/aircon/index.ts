export * from "./AirConParams";
export * from "./capability";
export * from "./modeLooks";
