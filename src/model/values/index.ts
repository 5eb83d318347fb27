export * from "./areas";
export * from "./DeviceEnergyFlow";
export * from "./Discover";
export * from "./planTypes";
export * from "./readings";
export * from "./Temperature";
export * from "./toTime";
export * from "./withChanges";
