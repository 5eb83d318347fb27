export { type HubCommand, type HubResults, runHubCommand } from "./runHubCommand";
export { useHubCommand } from "./useHubCommand";
