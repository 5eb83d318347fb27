import { Automation } from "@/model/automation";
import { AutomationEnergyFactory } from "@/model/energyAutomation";
import { type Home, type HomeDashboard, HomeUser, toHomeDashboard, toHomeDashboardJson } from "@/model/home";
import { isObject, type JsonObject, toList, toNumber, toObject, toRequiredList } from "@/model/json";

import { type AccountState, emptyRules, type Rules } from "../rootState";
import { ACCOUNT_VERSION, migrateAccount } from "./migrations";

type JsonRecord = { toJson(): JsonObject };

/**
 * Characters beyond Latin-1 are escaped, because a single one would double the whole string's size in memory
 * and slow down storing and reading it.
 */
const toText = (value: unknown): string =>
  JSON.stringify(value).replace(
    /[\u0100-\uffff]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );

// Records are immutable, so their JSON is cached. A sensor event then serialises one hub, not the whole
// account.
const texts = new WeakMap<JsonRecord, string>();

function textOf(record: JsonRecord): string {
  const text = texts.get(record) ?? toText(record.toJson());
  texts.set(record, text);
  return text;
}

// Concatenating strings copies nothing, whereas `join` would copy the whole record at every level.
const separated = (parts: string[]): string =>
  parts.reduce((all, part) => (all ? `${all},${part}` : part), "");

const listText = (records: JsonRecord[]): string => `[${separated(records.map(textOf))}]`;

const objectText = (members: Record<string, string>): string =>
  `{${separated(Object.entries(members).map(([name, text]) => `"${name}":${text}`))}}`;

/** Writes the text that `toHomeDashboard` reads. */
function homeText(entry: HomeDashboard): string {
  const { home, dashboard } = toHomeDashboardJson(entry, listText);
  return objectText({ home: toText(home), dashboard: objectText(dashboard) });
}

/** Serialises the account for storage. A value without its own `toJson` is stored as its plain fields. */
export function writeAccount(account: AccountState): string {
  const { homes, rules, geofenceAutomationsFromEachHome, ...others } = account;
  const plain = Object.entries(others).filter(([, value]) => value !== undefined);
  return objectText({
    version: String(ACCOUNT_VERSION),
    account: objectText({
      ...Object.fromEntries(plain.map(([name, value]) => [name, toText(value)])),
      homes: `[${separated(homes.map(homeText))}]`,
      rules: objectText({
        home_appliances: listText(rules.home_appliances),
        energy: listText(rules.energy.filter(({ type }) => type)),
      } satisfies Record<Exclude<keyof Rules, "recommendations">, string>),
      geofenceAutomationsFromEachHome: listText(geofenceAutomationsFromEachHome),
    }),
  });
}

const toAutomation = (json: unknown) => new Automation(toObject(json, "automation"));

function toRules(value: unknown): Rules {
  // The earliest releases stored a plain list.
  if (Array.isArray(value)) return emptyRules();
  const rules = toObject(value, "rules");
  return {
    home_appliances: toRequiredList(rules.home_appliances, "automations").map(toAutomation),
    energy: toList(rules.energy).flatMap((json) => AutomationEnergyFactory.create(toObject(json)) ?? []),
    recommendations: [],
  };
}

/** Homes outside the dashboards are stored with our own field names, not in the cloud's format. */
function toStoredHome(value: unknown): Home {
  const home = toObject(value, "home");
  const users = toList(home.users)
    .filter(isObject)
    .map((user) => new HomeUser({ ...user, location_state: user.locationState, joined_at: user.joinedAt }));
  return { ...(home as unknown as Home), users };
}

function toAccount(json: JsonObject): AccountState {
  const { home, settings } = json;
  return {
    ...(json as unknown as AccountState),
    homes: toRequiredList(json.homes, "homes").map(toHomeDashboard),
    ...(isObject(home) && { home: toStoredHome(home) }),
    ...(isObject(settings) && {
      settings: {
        ...(settings as unknown as AccountState["settings"]),
        homes: toList(settings.homes).map(toStoredHome),
      },
    }),
    rules: toRules(json.rules),
    geofenceAutomationsFromEachHome: toRequiredList(
      json.geofenceAutomationsFromEachHome,
      "location automations",
    ).map(toAutomation),
  };
}

/** Throws when any part of the record is unusable, so that none of it is used. */
export function readAccount(text: string): AccountState {
  const record = toObject(JSON.parse(text), "stored account");
  return toAccount(migrateAccount(toObject(record.account, "account"), toNumber(record.version)));
}
