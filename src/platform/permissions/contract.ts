export type PermissionName =
  // Android
  | "ACCESS_FINE_LOCATION"
  | "ACCESS_COARSE_LOCATION"
  | "ACCESS_BACKGROUND_LOCATION"
  | "BLUETOOTH_CONNECT"
  | "BLUETOOTH_SCAN"
  | "POST_NOTIFICATIONS"
  // iOS
  | "LOCATION_ALWAYS"
  | "LOCATION_WHEN_IN_USE";

/**
 * A "denied" permission can still be requested, while a "blocked" one changes only in the system settings.
 */
export type PermissionStatus = "granted" | "limited" | "denied" | "blocked" | "unavailable";

/** Android shows the rationale before it asks for the permission. */
export interface PermissionRationale {
  title: string;
  message: string;
  buttonPositive: string;
}

export interface Permissions {
  check(name: PermissionName): Promise<PermissionStatus>;
  checkMultiple<Name extends PermissionName>(names: Name[]): Promise<Record<Name, PermissionStatus>>;
  request(name: PermissionName, rationale?: PermissionRationale): Promise<PermissionStatus>;
  requestMultiple<Name extends PermissionName>(names: Name[]): Promise<Record<Name, PermissionStatus>>;
  /** On iOS this tells whether the user shares the precise location. */
  locationAccuracy(): Promise<"full" | "reduced">;
  /** Reads Android's system switch "Use location". */
  isLocationEnabled(): Promise<boolean>;
  /** Reads Android's system switch that lets networks help to locate the phone. */
  isLocationAccuracyEnabled(): Promise<boolean>;
}
