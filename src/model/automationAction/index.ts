export * from "./actions";
export * from "./payloads";
