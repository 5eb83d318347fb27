/** In degrees. */
export interface Place {
  latitude: number;
  longitude: number;
}

export interface Position {
  /** Where the phone is. It fails without the permission, and when the search takes too long. */
  current(): Promise<Place>;
}
