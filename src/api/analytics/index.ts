export * from "./errorCodes";
export * from "./events";
export * from "./logEvent";
export * from "./screenItemIds";
