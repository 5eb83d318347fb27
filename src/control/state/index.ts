export * from "./commands";
export * from "./signalStatus";
