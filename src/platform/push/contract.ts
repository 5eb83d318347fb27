import type { PermissionRationale } from "../permissions/contract";

export interface Push {
  /** Must be called while the entry file loads: the process may have been started for a message alone. */
  start(): void;
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** "update" asks for the account data to be fetched again. */
  onMessage(listener: (message: unknown) => void): () => void;
  permissionStatus(): Promise<string>;
  /** Android shows the rationale before it asks; iOS has a text of its own. */
  requestPermission(rationale: PermissionRationale): Promise<boolean>;
  /** The push token, or nothing when notifications are not allowed. */
  requestNotificationPermission(rationale: PermissionRationale): Promise<string | undefined>;
}
