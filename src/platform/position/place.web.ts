import { given, onSet } from "../recorder";
import type { Place } from "./contract";

export type { Place };

/** The simulated phone lies in the sample family's home until it is moved. */
const START: Place = { latitude: 35.6466, longitude: 139.6532 };

const METRES_PER_DEGREE = 111_320;

export const simulatedPlace = (): Place => given("position") ?? START;

/** The earth is treated as flat, which is accurate enough at the size of a geofence. */
export const metresBetween = (one: Place, other: Place): number =>
  METRES_PER_DEGREE *
  Math.hypot(
    one.latitude - other.latitude,
    (one.longitude - other.longitude) * Math.cos((one.latitude * Math.PI) / 180),
  );

export function onMove(listener: (from: Place, to: Place) => void): void {
  let last = simulatedPlace();
  onSet("position", () => {
    const from = last;
    last = simulatedPlace();
    listener(from, last);
  });
}
