/*
 * Turns fixed English texts into the JSON for news pages, the discover screen, launch news and
 * banners. A title usually supplies the name of its picture, its link and the id of its click
 * event. These are put together before translate runs, so they come from the English title
 * whatever the household's language. Nothing is kept between calls: the reader brings the origin
 * and the language.
 */
import type { JsonObject } from "@/model/json";

import { type Language, translate } from "./languages/language";

// This is the content that the maker publishes. Pictures come from the simulator itself, so everything shows
// without a network.

/** The content depends on the reader's address for the simulator and on the language of their household. */
interface Reader {
  origin: string;
  world: { language: Language };
}

const SITE = "https://tavelo.example";

const picture = (origin: string, name: string) => `${origin}/panel/pictures/${name}.svg`;
/**
 * Each run of other characters becomes one hyphen, even at the end: “Learn a signal” gives
 * “learn-a-signal”, but the closing quote after “1” in the fan-speed title leaves a trailing
 * hyphen. Two titles with the same slug would share their picture, link and event id.
 */
const slug = (title: string) => title.toLowerCase().replaceAll(/[^a-z0-9]+/g, "-");
const clicked = (kind: string, title: string) => ({ name: `click_${kind}`, parameters: { id: slug(title) } });

const NEWS: [title: string, tag: string][] = [
  ["Five ways to keep a bedroom cool without waking up cold", "tips"],
  ["Ovra nano now bridges your air conditioner to Matter", "new"],
  ["How the Satos cut their winter electricity bill", "story"],
  ["Solar shift: let the EcoCute boil while the sun shines", "energy"],
  ["Automations that know when everybody has left", "how to"],
  ["A calmer morning with one scene", "story"],
  ["What your smart meter tells you at night", "energy"],
  ["Curtains, coffee, lights: three partners, one tap", "partners"],
  ["Heatstroke alerts explained", "safety"],
  ["Sharing a home with your guests", "how to"],
  ["The quietest fan speed is not always “1”", "tips"],
  ["Looking after your remote-control signals", "how to"],
];

/**
 * The news pages and the discover screen both use this, so an item has the same link and event in
 * either place.
 */
const toNewsItem = (origin: string, [title, tag]: (typeof NEWS)[number]) => ({
  title,
  tag,
  image_url: picture(origin, slug(title)),
  link: `${SITE}/news/${slug(title)}`,
  click_analytics_event: clicked("discover_news", title),
});

const PAGE_LENGTH = 5;

/**
 * The cursor is the index of the first item, as text. With 12 items, “0” yields items 0 to 4 and
 * the cursor “5”, “5” leads to “10”, and “10” yields the last two items and no further index.
 */
export function toNewsPage({ origin, world }: Reader, cursor: string): JsonObject {
  // Text without a leading number parses to NaN and falls back to 0. A negative index is raised to
  // 0, since slice would count it from the end.
  const start = Math.max(0, Number.parseInt(cursor, 10) || 0);
  const end = start + PAGE_LENGTH;
  return {
    news: NEWS.slice(start, end).map((item) => translate(toNewsItem(origin, item), world.language)),
    next_cursor: end < NEWS.length ? String(end) : "",
  };
}

/**
 * Renaming a tip also changes the icon it asks for: “Group actions” needs icon-group-actions.svg.
 */
const TIPS: [title: string, description: string][] = [
  ["Learn a signal", "Teach your Ovra any remote"],
  ["Invite your family", "Everybody can run the home"],
  ["Set a home location", "Come back to a warm home"],
  ["Group actions", "One scene runs them all"],
  ["Ask your speaker", "Connect a voice assistant"],
];

const SUPPORTED: [title: string, tag: string][] = [
  ["Curtain opener", "partner"],
  ["Smart lock", "partner"],
  ["Light projector", "new"],
  ["Storage battery", "energy"],
];

/**
 * Only the first four news items appear here. The caller's checklist is translated along with the
 * rest.
 */
export const toDiscoverJson = ({ origin, world }: Reader, checklist: JsonObject): JsonObject =>
  translate(
    {
      news: NEWS.slice(0, 4).map((item) => toNewsItem(origin, item)),
      setup_checklist: checklist,
      tips: TIPS.map(([title, description]) => ({
        title,
        description,
        icon_url: picture(origin, `icon-${slug(title)}`),
        link: `${SITE}/tips/${slug(title)}`,
        click_analytics_event: clicked("discover_tips", title),
      })),
      supported_devices: SUPPORTED.map(([title, tag]) => ({
        title,
        tag,
        image_url: picture(origin, `icon-${slug(title)}`),
        link: `${SITE}/devices/${slug(title)}`,
        click_analytics_event: clicked("discover_devices", title),
      })),
    },
    world.language,
  );

/** The application shows this news once, over the Control tab. */
export const toLaunchNews = ({ origin, world }: Reader): JsonObject[] =>
  [
    ["Matter comes to more rooms", "Your Ovra Tivan now shows three appliances to other smart-home apps."],
    ["See where your power goes", "The Energy tab draws the flow between sun, battery, car and grid."],
    ["Winter saving", "Let your air conditioner save by itself. You choose how much."],
  ].map(([title = "", description = ""], index) =>
    translate(
      {
        version: 31 - index,
        title,
        description,
        image_url: picture(origin, slug(title)),
        link: `${SITE}/updates/${slug(title)}`,
      },
      world.language,
    ),
  );

/**
 * The event id is a fixed word, so rewording the banner leaves its analytics unchanged. Both sizes
 * get the same look.
 */
export function toBanners({ origin, world }: Reader): JsonObject {
  const look = {
    text: "Refer a friend and get a free month of energy reports",
    // The banner has the same colours in both themes.
    text_color: "#FFFFFF",
    background_color: "#3A7366",
    underlay_color: "#2F6156",
    // The picture touches the banner's edge, so it brings its own margins.
    image: { url: picture(origin, "icon-friends"), width: 80, height: 48 },
  };
  return {
    top: [
      {
        link: `${SITE}/friends`,
        analytics_event: clicked("settings_banner", "friends"),
        compact: translate(look, world.language),
        regular: translate(look, world.language),
      },
    ],
    bottom: [],
  };
}
