import type { Region } from "@/platform/map";

/** The circle in the map's centre has this diameter, in points. */
export const CIRCLE_SIZE = 154;

/** One zoom step of a location trigger changes its radius by this factor. */
export const ZOOM_RATIO = 1.5;

// All radii are in metres.
export const MIN_RADIUS = 100;
export const MAX_RADIUS = 10_000;
export const DEFAULT_HOME_RADIUS = 200;
export const HOME_LOCATION_RADIUS_ARRAY = [
  100, 200, 300, 400, 500, 600, 800, 1000, 1200, 1400, 1600, 1800, 2000,
];

const ONE_DEGREE_OF_LATITUDE_IN_METERS = 111_320;

/** Returns the region in which the centre circle spans the radius, on a map of the given size. */
export function makeRegion(
  latitude: number,
  longitude: number,
  radius: number,
  width: number,
  height: number,
): Region {
  const degreesPerPoint = (2 * radius) / CIRCLE_SIZE / ONE_DEGREE_OF_LATITUDE_IN_METERS;
  return {
    latitude,
    longitude,
    latitudeDelta: height * degreesPerPoint,
    longitudeDelta: (width * degreesPerPoint) / Math.cos((latitude * Math.PI) / 180),
  };
}

/** Returns the radius that the centre circle spans when a map of the given height shows the region. */
export const calcRadius = ({ latitudeDelta }: Region, height: number): number =>
  (latitudeDelta * ONE_DEGREE_OF_LATITUDE_IN_METERS) / ((2 * height) / CIRCLE_SIZE);
