/*
 * Turns the cloud's JSON for a home's member into a read-only record and back, and gives a
 * translated label for where the member is. Reading throws only when the value is no object;
 * absent or mistyped texts get defaults or stay undefined, and writing leaves the undefined ones
 * out.
 */
import { i18n, type TextKey } from "@/i18n";

import { type JsonOf, omitAbsent, toObject, toText } from "../json";
import { type Changes, toTime, withChanges } from "../values";

type HomeRole = "owner" | "guest";

const LOCATION_LABELS = {
  at_home: "At home",
  away_from_home: "Away from home",
  unavailable: "Location unavailable",
  no_permission: "Location Permission Off",
} as const satisfies Record<string, TextKey>;

export type HomeUserLocationState = keyof typeof LOCATION_LABELS;

/**
 * Object.hasOwn passes over inherited names, so "constructor" is no state and gets the label "-".
 */
const isLocationState = (value: unknown): value is HomeUserLocationState =>
  typeof value === "string" && Object.hasOwn(LOCATION_LABELS, value);

export const getHomeUserLocationStatusLabel = (locationState: string | undefined): string =>
  isLocationState(locationState) ? i18n.t(LOCATION_LABELS[locationState]) : "-";

export class HomeUser {
  readonly id: string;
  readonly nickname: string;
  readonly role: HomeRole;
  readonly locationState?: HomeUserLocationState;
  /** The date is absent when the cloud's text can't be read; the member is kept all the same. */
  readonly joinedAt?: Date;

  constructor(value: unknown) {
    const json = toObject(value, "user");
    this.id = toText(json.id) ?? "";
    this.nickname = toText(json.nickname) ?? "";
    this.role = (toText(json.role) ?? "guest") as HomeRole;
    // The text isn't checked against the known states, so an unfamiliar one is held and written
    // back unchanged.
    this.locationState = toText(json.location_state) as HomeUserLocationState | undefined;
    this.joinedAt = toTime(json.joined_at);
  }

  with(changes: Changes<HomeUser>): HomeUser {
    return withChanges<HomeUser>(this, changes);
  }

  /**
   * The date goes out in UTC: "2024-03-05T18:05:00+09:00" is written as
   * "2024-03-05T09:05:00.000Z", the same moment.
   */
  toJson(): JsonOf<HomeUser> {
    return omitAbsent({
      id: this.id,
      nickname: this.nickname,
      role: this.role,
      location_state: this.locationState,
      joined_at: this.joinedAt?.toISOString(),
    });
  }
}
