export * from "./flow";
export { runFlow, type RunningFlow } from "./runFlow";
export { useFlow } from "./useFlow";
