export interface Geofence {
  identifier: string;
  /** The radius is in metres. */
  radius: number;
  latitude: number;
  longitude: number;
  notifyOnEntry: boolean;
  notifyOnExit: boolean;
}

export interface GeofenceTransition {
  ids: string[];
  transition: "ENTER" | "EXIT";
}

export type LocationAuthorization =
  | "authorizedAlways"
  | "authorizedWhenInUse"
  | "denied"
  | "restricted"
  | "notDetermined"
  | "unknown";

/** The circles that the phone watches, also while the application does not run. */
export interface Geofences {
  ready(): Promise<{ status: LocationAuthorization }>;
  /** Asks the user for the location permission where that is still open. */
  startGeofences(): Promise<{ trackingMode: "geofence" | "none" }>;
  /** A record with a known identifier takes the old one's place. */
  addGeofenceList(geofences: Geofence[]): Promise<void>;
  removeGeofenceList(identifiers: string[]): Promise<void>;
  getGeofences(): Promise<Geofence[]>;
  /**
   * Must be called while the entry file loads: the process may have been started for this task alone.
   * The phone waits for the promise.
   */
  onTransition(run: (transition: GeofenceTransition) => Promise<void>): void;
}
