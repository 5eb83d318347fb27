import { isObject, type JsonObject, toObject } from "@/model/json";
import { toTime } from "@/model/values";

/** Any change to the stored account's layout needs a new version number and a migration. */
export const ACCOUNT_VERSION = 4;

/** Gives every hub without a readable update date its creation date instead, wherever it is in the record. */
function repairUpdateDates<Value>(value: Value): Value {
  if (Array.isArray(value)) return value.map(repairUpdateDates) as Value;
  if (!isObject(value)) return value;
  const copy = Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, repairUpdateDates(member)]),
  );
  // Sensor readings have a creation date too, but no update date.
  const isDated = "updated_at" in copy || "serial_number" in copy;
  const isBroken = isDated && copy.created_at && !toTime(copy.updated_at);
  return (isBroken ? { ...copy, updated_at: copy.created_at } : copy) as Value;
}

function rebuildSettings(account: JsonObject): JsonObject {
  const settings = toObject(account.settings, "settings");
  if (!Array.isArray(settings.homes)) throw new TypeError("the stored settings have no homes");
  const homes = settings.homes.map((home) => ({ ...toObject(home), features: [] }));
  const { smartspeakers } = settings;
  return { ...account, settings: { smartspeakers, banners: { top: [], bottom: [] }, homes } };
}

const isWithoutBanners = ({ settings }: JsonObject) => !(isObject(settings) && settings.banners);

function renameTooltips({ tooltipViewed, ...account }: JsonObject): JsonObject {
  if (!isObject(tooltipViewed)) return account;
  return { ...account, itemViewed: { ...tooltipViewed, ...(account.itemViewed as JsonObject | undefined) } };
}

/** The migrations stand in the order of the versions that they lead to. */
const MIGRATIONS: ((account: JsonObject) => JsonObject)[] = [
  repairUpdateDates,
  (account) => account,
  rebuildSettings,
  (account) => (isWithoutBanners(account) ? rebuildSettings(account) : account),
  renameTooltips,
];

/** Records of the earliest releases carry no version. */
export function migrateAccount(account: JsonObject, version: number | undefined): JsonObject {
  return MIGRATIONS.slice((version ?? -1) + 1).reduce((older, migrate) => migrate(older), account);
}
