export { type HubResults } from "./runHubCommand";
export { useHubCommand } from "./useHubCommand";
