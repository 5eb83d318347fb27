/*
 * Reads the account's settings: its homes, the homes linked to voice assistants, and the banners.
 * The list of homes is required and its absence throws, while missing assistants become empty
 * lists and missing banners stay absent.
 */
import { isObject, type JsonObject, toList, toObject, toRequiredList } from "../json";
import { type Home, toHome } from "./Home";

/** The home is linked to a voice assistant. */
export type LinkedHome = { id: string; name: string };

export type BannerImage = { url: string; width: number; height: number };

type BannerLink = { link?: string; analytics_event?: { name?: string; parameters?: JsonObject } };

type BannerContent = {
  text?: string;
  text_color?: string;
  background_color?: string;
  underlay_color?: string;
  image?: BannerImage;
};

/** The banner's content differs by the width of the window. */
type TopBanner = BannerLink & { compact?: BannerContent; regular?: BannerContent };
type BottomBanner = BannerLink & { image?: BannerImage };

/** The Settings screen shows these banners, which are kept as received. */
export type Banners = { top?: TopBanner[]; bottom?: BottomBanner[] };

export interface AccountSettings {
  homes: Home[];
  smartspeakers: Record<"alexa" | "google", { homes: LinkedHome[] }>;
  banners?: Banners;
}

/**
 * A new object is made at each call, so callers don't share the lists.
 */
export const getInitialSettings = (): AccountSettings => ({
  homes: [],
  smartspeakers: { alexa: { homes: [] }, google: { homes: [] } },
});

const toLinkedHomes = (assistant: unknown): { homes: LinkedHome[] } => {
  // Null or a missing assistant counts as an empty object. Its other members are carried over by
  // the spread below, and homes is replaced after it.
  const json = isObject(assistant) ? assistant : {};
  // Entries that aren't objects are dropped; the id and name of the others are not checked.
  return { ...json, homes: toList(json.homes).filter(isObject) as LinkedHome[] };
};

export function toSettings(value: unknown): AccountSettings {
  const json = toObject(value, "settings");
  const speakers = isObject(json.smartspeakers) ? json.smartspeakers : {};
  return {
    homes: toRequiredList(json.homes, "homes").map(toHome),
    smartspeakers: {
      ...speakers,
      alexa: toLinkedHomes(speakers.alexa),
      google: toLinkedHomes(speakers.google),
    },
    ...(isObject(json.banners) && { banners: json.banners as Banners }),
  };
}
