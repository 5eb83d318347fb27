export * from "./Device";
export * from "./deviceCapability";
export * from "./deviceModel";
export * from "./deviceSupport";
export * from "./sensors";
