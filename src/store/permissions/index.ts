export * from "./androidFlows";
export * from "./askForLocation";
export * from "./locationCheck";
export * from "./mayUseBluetooth";
