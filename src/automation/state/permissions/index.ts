export * from "./androidFlows";
export * from "./askForLocation";
export * from "./locationCheck";
