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
  /** The phone crossed at this time and has reported it before, but `run` failed then or never ended. */
  since?: number;
}

export type LocationAuthorization =
  | "authorizedAlways"
  | "authorizedWhenInUse"
  | "denied"
  | "restricted"
  | "notDetermined"
  | "unknown";

/** The phone watches these circles even while the application is not running. */
export interface Geofences {
  ready(): Promise<{ status: LocationAuthorization }>;
  /** Asks for the location permission if the user has not decided yet. */
  startGeofences(): Promise<{ trackingMode: "geofence" | "none" }>;
  /** A geofence with a known identifier replaces the old one. */
  addGeofenceList(geofences: Geofence[]): Promise<void>;
  removeGeofenceList(identifiers: string[]): Promise<void>;
  getGeofences(): Promise<Geofence[]>;
  /**
   * Call this while the entry file loads, since the process may have been started for this task alone. The
   * phone waits for the promise. If it fails, the crossing is reported again when the application is started or
   * opened, unless the phone has crossed back.
   */
  onTransition(run: (transition: GeofenceTransition) => Promise<void>): void;
}
