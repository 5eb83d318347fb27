import { isObject, type JsonObject, toList } from "../json";

/** A card of the Discover tab; which of the members it has depends on its list. */
export type DiscoverItem = {
  title?: string;
  description?: string;
  image_url?: string;
  icon_url?: string;
  tag?: string;
  link?: string;
  /** The cloud composes this event, and it is logged unchanged. */
  click_analytics_event?: { name: string; parameters?: JsonObject };
};

/** Done, still to do, or null where a home is not offered the step. */
export type DiscoverChecklist = Partial<Record<string, boolean | null>>;

const toItems = (value: unknown) => toList(value).filter(isObject) as DiscoverItem[];

/** The content of the Discover tab, as the cloud chose it. */
export class Discover {
  readonly news: DiscoverItem[];
  readonly setup_checklist: DiscoverChecklist;
  readonly tips: DiscoverItem[];
  readonly supported_devices: DiscoverItem[];

  constructor(json: JsonObject) {
    this.news = toItems(json.news);
    this.setup_checklist = isObject(json.setup_checklist) ? (json.setup_checklist as DiscoverChecklist) : {};
    this.tips = toItems(json.tips);
    this.supported_devices = toItems(json.supported_devices);
  }

  toJson(): JsonObject {
    const { news, setup_checklist, tips, supported_devices } = this;
    return { news, setup_checklist, tips, supported_devices };
  }
}
