/*
 * Converts a home between the cloud's JSON and a plain object, and supplies a stand-by home with
 * default values. Reading insists on a list of users, but gives defaults for a missing id or name
 * and drops a location that is incomplete.
 */
import {
  type JsonOf,
  omitAbsent,
  toList,
  toNumber,
  toObject,
  toOptionalHeld,
  toRequiredList,
  toText,
} from "../json";
import { HomeUser } from "./HomeUser";

/** A home shows the weather of its town. */
export type Town = {
  longitude: number;
  latitude: number;
  id: number;
  name: string;
  prefecture: string;
  origin: string;
};

/** The radius is in metres. */
export type HomeLocation = { latitude: number; longitude: number; radius: number };

export interface Home {
  id: string;
  name: string;
  users: HomeUser[];
  location?: HomeLocation;
  town?: Partial<Town>;
  /** The electricity supply areas are numbered from 1 to 10. */
  area?: number;
  features: string[];
}

/**
 * The homes from `getEmptyHome` all share this one object, so it must not be altered.
 */
const DefaultTown: Town = {
  longitude: 139.77716922448982,
  latitude: 35.67579577551022,
  id: 131024,
  name: "中央区",
  prefecture: "東京都",
  origin: "default_town",
};

/** Area 3 is Tokyo. */
export const DefaultElectricityArea = 3;

/**
 * The id and the role have to match in the same user; a member with another role doesn't count.
 */
export const isOwnedBy = ({ users }: Pick<Home, "users">, userId: string | undefined): boolean =>
  users.some(({ id, role }) => id === userId && role === "owner");

export const getEmptyHome = (): Home => ({
  id: "",
  name: "",
  users: [],
  town: DefaultTown,
  area: DefaultElectricityArea,
  features: [],
});

const isText = (value: unknown): value is string => typeof value === "string";

function toLocation(value: unknown): HomeLocation | undefined {
  const location = toOptionalHeld<HomeLocation>(value);
  // `Number.isFinite` converts nothing, so a number given as text fails like a missing one. A
  // latitude and longitude without a radius give no location at all.
  const isComplete = [location?.latitude, location?.longitude, location?.radius].every(Number.isFinite);
  return isComplete ? (location as HomeLocation) : undefined;
}

export function toHome(value: unknown): Home {
  const json = toObject(value, "home");
  // The `satisfies` clause makes the compiler demand every key of `Home`, even the optional ones,
  // so a new field can't be forgotten here.
  return omitAbsent<Home>({
    id: toText(json.id) ?? "",
    name: toText(json.name) ?? "",
    users: toRequiredList(json.users, "users").map((user) => new HomeUser(user)),
    location: toLocation(json.location),
    town: toOptionalHeld<Town>(json.town),
    area: toNumber(json.area),
    features: toList(json.features).filter(isText),
  } satisfies Record<keyof Home, unknown>);
}

export const toHomeJson = (home: Home): JsonOf<Home> =>
  omitAbsent({
    id: home.id,
    name: home.name,
    location: home.location,
    users: home.users.map((user) => user.toJson()),
    town: home.town,
    area: home.area,
    features: home.features,
  });
