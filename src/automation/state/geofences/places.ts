import type { Home, HomeLocation, User } from "@/model/home";
import { clamp } from "@/model/values";

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

const MILES_PER_DEGREE = 60 * 1.1515;
const PER_MILE = { K: 1.609344, N: 0.8684, M: 1 };

type Point = Pick<HomeLocation, "latitude" | "longitude">;

/** Measures along the earth's surface, in kilometres ("K"), nautical miles ("N") or statute miles ("M"). */
export function distance(one: Point, other: Point, unit: keyof typeof PER_MILE = "K"): number {
  if (one.latitude === other.latitude && one.longitude === other.longitude) return 0;
  const [from, to] = [toRadians(one.latitude), toRadians(other.latitude)];
  const apart = toRadians(one.longitude - other.longitude);
  const cosine = Math.sin(from) * Math.sin(to) + Math.cos(from) * Math.cos(to) * Math.cos(apart);
  // Rounding can push the cosine of close and of opposite points beyond its range.
  const degrees = (Math.acos(clamp(cosine, -1, 1)) * 180) / Math.PI;
  return degrees * MILES_PER_DEGREE * PER_MILE[unit];
}

export const getUserLocationStatus = (position: Point, home: HomeLocation): "at_home" | "away_from_home" =>
  distance(position, home) < home.radius / 1000 ? "at_home" : "away_from_home";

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
