export * from "./events";
export * from "./eventTypes";
export * from "./records";
export { StreamConnectionState, TaveloStream } from "./TaveloStream";
