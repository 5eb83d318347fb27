import type { PermissionRationale } from "../permissions/contract";

export interface Push {
  /** Call this while the entry file loads, since the process may have been started for a message alone. */
  start(): void;
  getToken(): Promise<string>;
  /** Ends the messages that the cloud sends to the present token. The next `getToken` makes a new one. */
  deleteToken(): Promise<void>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** The message "update" asks for the account data to be fetched again. */
  onMessage(listener: (message: unknown) => void): () => void;
  permissionStatus(): Promise<string>;
  /** Android shows the rationale before it asks; iOS has a text of its own. */
  requestPermission(rationale: PermissionRationale): Promise<boolean>;
  /** Resolves with the push token, or with undefined when notifications are not allowed. */
  requestNotificationPermission(rationale: PermissionRationale): Promise<string | undefined>;
}
