import type { Home, HomeLocation, User } from "@/model/home";
import { clamp } from "@/model/values";

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

const MILES_PER_DEGREE = 60 * 1.1515;
const PER_MILE = { K: 1.609344, N: 0.8684, M: 1 };

/** Measures along the earth's surface, in kilometres ("K"), nautical miles ("N") or statute miles ("M"). */
export function distance(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
  unit: keyof typeof PER_MILE = "K",
): number {
  if (latitude1 === latitude2 && longitude1 === longitude2) return 0;
  const [from, to, apart] = [toRadians(latitude1), toRadians(latitude2), toRadians(longitude1 - longitude2)];
  const cosine = Math.sin(from) * Math.sin(to) + Math.cos(from) * Math.cos(to) * Math.cos(apart);
  // Rounding can push the cosine of close and of opposite points beyond its range.
  const degrees = (Math.acos(clamp(cosine, -1, 1)) * 180) / Math.PI;
  return degrees * MILES_PER_DEGREE * PER_MILE[unit];
}

/** The radius is in metres. */
export const getUserLocationStatus = (
  latitude: number,
  longitude: number,
  homeLatitude: number,
  homeLongitude: number,
  radius: number,
): "at_home" | "away_from_home" =>
  distance(latitude, longitude, homeLatitude, homeLongitude) < radius / 1000 ? "at_home" : "away_from_home";

/** The cloud keeps eight decimals of a coordinate. */
export const latLngValueApp2Svr = (value: number | undefined): number => Math.round((value ?? 0) * 1e8) / 1e8;

/** A home without a location gets this placeholder, which does not count as a valid location. */
export const getInitialLocation = (radius: number): HomeLocation => ({ latitude: 0, longitude: 0, radius });

export const isValidLocation = (location: Partial<HomeLocation> | undefined): boolean =>
  location !== undefined && location.latitude !== 0 && location.longitude !== 0;

/** A member can share their location even with a home that has no location of its own yet. */
export function hasHomeLocationPermission(home: Home | undefined, user: Partial<User> | undefined): boolean {
  const member = home?.users.find(({ id }) => id === user?.id);
  return member !== undefined && member.locationState !== "no_permission";
}
