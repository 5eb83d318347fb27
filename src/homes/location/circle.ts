import { HOME_LOCATION_RADIUS_ARRAY } from "@/automation/shared/map/geometry";
import { latLngValueApp2Svr } from "@/automation/state/geofences";
import type { HomeLocation } from "@/model/home";
import type { Region } from "@/platform/map";

export type Zoom = "in" | "out";

/** Returns the next smaller or larger step of the radius, or undefined when there is none. */
export const nextRadius = (radius: number, zoom: Zoom): number | undefined =>
  zoom === "in"
    ? HOME_LOCATION_RADIUS_ARRAY.findLast((step) => step < Math.round(radius))
    : HOME_LOCATION_RADIUS_ARRAY.find((step) => step > Math.round(radius));

/** The cloud keeps eight decimal places, so smaller differences are ignored. */
export const isSameCircle = (edited: HomeLocation, saved: HomeLocation | undefined): boolean =>
  edited.radius === saved?.radius &&
  latLngValueApp2Svr(edited.latitude) === latLngValueApp2Svr(saved.latitude) &&
  latLngValueApp2Svr(edited.longitude) === latLngValueApp2Svr(saved.longitude);

/** A map that opens or zooms rounds its centre to whole points, and reports that as if the user had moved it. */
export function hasMoved(from: HomeLocation, to: Region, map: { width: number; height: number }): boolean {
  const across = ((to.longitude - from.longitude) / to.longitudeDelta) * map.width;
  const down = ((to.latitude - from.latitude) / to.latitudeDelta) * map.height;
  return Math.hypot(across, down) > 2;
}
