export * from "./homes";
export * from "./items";
export * from "./location";
export * from "./members";
