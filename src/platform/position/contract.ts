/** Both coordinates are in degrees. */
export interface Place {
  latitude: number;
  longitude: number;
}

export interface Position {
  /** Gives the phone's place. It fails without the permission, and when the search takes too long. */
  current(): Promise<Place>;
}
