export { type HubResults, SILENCE_TIMEOUT } from "./runHubCommand";
export { useHubCommand } from "./useHubCommand";
