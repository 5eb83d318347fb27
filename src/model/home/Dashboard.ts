import type { Device } from "../device";
import { isObject, type JsonValue, toList, toObject, toOptionalHeld, toRequiredList, toText } from "../json";
import type { Home } from "./Home";
import { type HomeDashboard, toDevice, toHomeDashboard } from "./HomeDashboard";

export type User = {
  id: string;
  nickname: string;
  temp_unit: "c" | "f";
  distance_unit: "metric" | "imperial";
  country: string;
  updated_privacy_policy: JsonValue;
};

/**
 * The unit and the nickname are checked, because a bad value would break every request's header or a screen.
 */
function toUser(value: JsonValue | undefined): Partial<User> | undefined {
  const user = toOptionalHeld<User>(value);
  return (
    user && {
      ...user,
      ...("nickname" in user && { nickname: toText(user.nickname) ?? "" }),
      ...("temp_unit" in user && { temp_unit: user.temp_unit === "f" ? "f" : "c" }),
    }
  );
}

export type News = {
  version?: string;
  title?: string;
  description?: string;
  image_url?: string;
  link?: string;
};

export class Dashboard {
  readonly user?: Partial<User>;
  readonly homes: HomeDashboard[];
  readonly news?: News[];
  readonly home: Home;
  readonly dev?: { staff?: boolean };
  /** This names the partner whose start-up screen is shown, if any. */
  readonly splashScreen?: string;

  constructor(value: unknown, homeId: string | undefined) {
    const json = toObject(value);
    this.user = toUser(json.user);
    this.news = Array.isArray(json.news) ? (toList(json.news).filter(isObject) as News[]) : undefined;
    this.dev = toOptionalHeld<{ staff: boolean }>(json.dev);
    this.splashScreen = toText(json.splash_screen);
    this.homes = toRequiredList(json.homes, "homes").map(toHomeDashboard);
    const current = this.homes.find(({ home }) => home.id === homeId) ?? this.homes[0];
    if (!current) throw new Error("the dashboard has no home");
    this.home = current.home;
  }
}

/** A login's reply carries this reduced dashboard, with only the user and the hubs. */
export class LoginDashboard {
  readonly user?: Partial<User>;
  readonly devices: Device[];

  constructor(value: unknown) {
    const json = toObject(value);
    this.user = toUser(json.user);
    this.devices = toRequiredList(json.devices, "devices").map(toDevice);
  }
}
