import { isObject, type JsonObject, type JsonOf, toList } from "../json";

/** An item is a card of the Discover tab. Which fields it has depends on the list that it is in. */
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

/** A step is true when done, false when still to do, and null when the home is not offered it. */
export type DiscoverChecklist = Partial<Record<string, boolean | null>>;

const toItems = (value: unknown) => toList(value).filter(isObject) as DiscoverItem[];

/** The cloud chooses the content of the Discover tab. */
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

  toJson(): JsonOf<Discover> {
    const { news, setup_checklist, tips, supported_devices } = this;
    return { news, setup_checklist, tips, supported_devices };
  }
}
