import { createHash, randomBytes } from "node:crypto";

import type { JsonObject } from "@/model/json";

import { type Language, translate } from "./languages/language";
import type { Appliance, ApplianceGroup, Automation, Control, Device, Widget } from "./records";
import type { Endings } from "./registration";

export interface User {
  id: string;
  nickname: string;
  /** The anonymous user of a new installation has no address. */
  email?: string;
  temp_unit: "c" | "f";
  distance_unit: "metric" | "imperial";
  country: string;
  updated_privacy_policy: boolean;
}

export interface Member {
  user: User;
  role: "owner" | "guest";
  location_state: string;
  joined_at: string;
  /** These say which of the member's own voice assistants may control the home. */
  assistants?: { alexa?: boolean; google?: boolean };
}

/** A channel is a measured circuit of a distribution board. */
export type Channel = { number: number; room_name: string; appliance_name: string };

export interface Home {
  id: string;
  name: string;
  members: Member[];
  location?: JsonObject;
  town: JsonObject;
  area: number;
  features: string[];
  devices: Device[];
  /** The hubs with these ids have a firmware update waiting. */
  updatable: Set<string>;
  controls: Control[];
  widgets: Widget[];
  automations: Automation[];
  energyAutomations: JsonObject[];
  /** These prices replace the market's. A day is null while its prices are not published. */
  marketPrices?: { today?: number[] | null; tomorrow?: number[] | null };
  recommendations: JsonObject[];
  priceNotifications: JsonObject[];
  /** Channels are keyed by the id of their distribution board, and rate plans by the id of their hub. */
  channels: Map<string, Channel[]>;
  ratePlans: Map<string, JsonObject>;
  /** The locks with these ids stand open. */
  unlocked: Set<string>;
}

/** A code travels in a mailed link and proves that the mail was received. */
export interface Code {
  does: "login" | "sign-up" | "change-address";
  user: User;
  email: string;
  nickname?: string;
  /** The panel's own link signs in any number of times. */
  reusable?: boolean;
}

interface Mail {
  to: string;
  subject: string;
  link: string;
}

export const DEFAULT_TOWN = {
  longitude: 139.77716922448982,
  latitude: 35.67579577551022,
  id: 131024,
  name: "中央区",
  prefecture: "東京都",
  origin: "default_town",
};

/** An id has only letters and digits, since the application accepts no other codes in links. */
export const newId = () => randomBytes(12).toString("hex");

export function createHome(id: string, name: string, owner: User, more: Partial<Home> = {}): Home {
  return {
    id,
    name,
    members: [
      { user: owner, role: "owner", location_state: "no_permission", joined_at: new Date().toISOString() },
    ],
    town: DEFAULT_TOWN,
    area: 3,
    features: [],
    devices: [],
    updatable: new Set(),
    controls: [],
    widgets: [],
    automations: [],
    energyAutomations: [],
    recommendations: [],
    priceNotifications: [],
    channels: new Map(),
    ratePlans: new Map(),
    unlocked: new Set(),
    ...more,
  };
}

export const createUser = (id: string, more: Partial<User> = {}): User => ({
  id,
  nickname: "",
  temp_unit: "c",
  distance_unit: "metric",
  country: "JP",
  updated_privacy_policy: false,
  ...more,
});

/** The world is everything that the cloud knows. It lives in memory, and requests really change it. */
export class World {
  readonly users: User[];
  readonly homes: Home[];
  readonly mails: Mail[] = [];
  readonly codes = new Map<string, Code>();
  readonly sessions = new Map<string, User>();
  readonly invitations = new Map<string, Home>();
  readonly shared = new Map<string, JsonObject>();
  /** Each code that was handed to a new hub maps to the home that the hub will join. */
  readonly deviceCodes = new Map<string, Home>();
  /** News covers the Control tab until it is closed, so only the panel publishes it. */
  hasNews = false;
  /** The appliance that gets the next command refuses it. */
  refusesNextCommand = false;
  readonly newsReadBy = new Set<string>();
  /** The endings decide how the scans and links of adding an appliance turn out. */
  readonly endings: Endings = {};
  /** These users have enabled the Alexa skill. */
  readonly alexaSkill = new Set<User>();
  /** "pelmoria" makes everybody a customer of the partner utility. */
  splashScreen?: string;
  /** A Matter controller may pair with these hubs now. */
  readonly openToPairing = new Set<Device>();
  /** Each token that the partner retailer sends back maps to the hub that it was asked for. */
  readonly retailerTokens = new Map<string, Device>();
  /** These are the same at every start, so that a browser that is signed in stays so. */
  readonly ownerToken: string;
  readonly loginCode: string;

  constructor(
    readonly name: string,
    readonly owner: User,
    { users = [owner], homes }: { users?: User[]; homes: Home[] },
  ) {
    this.users = users;
    this.homes = homes;
    const fixed = (use: string) => createHash("sha256").update(`${name} ${use}`).digest("hex").slice(0, 32);
    this.ownerToken = fixed("session");
    this.loginCode = fixed("login");
    this.sessions.set(this.ownerToken, owner);
    this.codes.set(this.loginCode, { does: "login", user: owner, email: owner.email ?? "", reusable: true });
  }

  language: Language = "en";

  /** The household speaks the language of the page that was opened last. */
  speak(language: Language): void {
    if (language !== this.language) translate([this.homes, this.users, this.shared], language);
    this.language = language;
  }

  userOf = (token: string | undefined) => (token === undefined ? undefined : this.sessions.get(token));

  /** A request that proves nothing but a mailed code runs as this user, who belongs to no home. */
  readonly stranger = createUser("stranger");

  startSession(user: User): string {
    const token = user === this.owner ? this.ownerToken : newId();
    this.sessions.set(token, user);
    return token;
  }

  homesOf = (user: User) => this.homes.filter((home) => home.members.some((member) => member.user === user));

  /** Nobody is without a home: whoever has lost the last one starts a new one. */
  rehouse() {
    for (const user of this.users) {
      if (this.homesOf(user).length === 0) this.homes.push(createHome(`home-${newId()}`, "Home", user));
    }
  }

  userByEmail = (email: string) =>
    this.users.find((user) => user.email?.toLowerCase() === email.trim().toLowerCase());
}

export const appliancesOf = (home: Home): Appliance[] =>
  home.controls.flatMap((control): Appliance[] => {
    if (control.type === "appliance") return [control.payload];
    return control.type === "appliance_group" ? control.payload.appliances : [];
  });

export const groupsOf = (home: Home): ApplianceGroup[] =>
  home.controls.flatMap((control) => (control.type === "appliance_group" ? [control.payload] : []));

export const scenesOf = (home: Home) =>
  home.controls.flatMap((control) => (control.type === "scene" ? [control.payload] : []));
