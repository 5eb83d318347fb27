export * from "./commands";
export * from "./scenes";
export * from "./signalStatus";
