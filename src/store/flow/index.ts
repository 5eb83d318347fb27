export * from "./flow";
export { useFlow } from "./useFlow";
