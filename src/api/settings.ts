// In a browser everything is served from the page's own origin; on a phone an address that is not set stays absent.
// The test for `document` matters: the phone's runtime may have a `location` of its own.
const page = globalThis.document ? globalThis.location : undefined;
const onPage = (path: string): string | undefined => page && `${page.origin}${path}`;

const listOf = (text: string | undefined): string[] | undefined =>
  text?.split(",").map((item) => item.trim());

/**
 * These settings differ from build to build. `EXPO_PUBLIC_…` names must be written out, since the bundler puts
 * their values in place. Hosts carry their scheme and no final slash.
 */
export const settings = {
  /** Without an endpoint every request fails at once and never leaves the phone. */
  API_ENDPOINT: process.env.EXPO_PUBLIC_API_ENDPOINT || onPage("/api") || "",
  WS_ENDPOINT: process.env.EXPO_PUBLIC_WS_ENDPOINT || onPage("/stream")?.replace(/^http/, "ws"),

  hub: {
    endpoint: process.env.EXPO_PUBLIC_HUB_ENDPOINT || onPage("/hub") || "http://tavelo-ovra.local",
    /** The home network's password is sent to this endpoint, so on a phone it is always HTTPS. */
    secureEndpoint:
      process.env.EXPO_PUBLIC_HUB_SECURE_ENDPOINT || onPage("/hub") || "https://tavelo-ovra.local",
    /** This PEM certificate is for hubs that no system trusts. Without it only the phone's own check applies. */
    certificate: process.env.EXPO_PUBLIC_HUB_CERTIFICATE,
    accessPointPassword: process.env.EXPO_PUBLIC_HUB_ACCESS_POINT_PASSWORD || "bilkoxaspy",
  },

  statusPage: {
    endpoint:
      process.env.EXPO_PUBLIC_STATUS_PAGE_ENDPOINT ||
      onPage("/status-page") ||
      "https://status.tavelo.example",
    component: "tavelo-ovra-tokyo",
  },

  /** The cloud must have the same key. The key is these 64 characters, not the 32 bytes that they spell. */
  anonymousUserTokenKey:
    process.env.EXPO_PUBLIC_ANONYMOUS_USER_TOKEN_KEY ||
    "3d1f8a6be5c04972b8a1d7f2609c4e5b7a90c3d4e8f1625b0e9d8c7a6b5f4e32",

  /** These accounts belong to our own testers. Only their failed requests are reported. */
  tavelo_internal_user_ids: listOf(process.env.EXPO_PUBLIC_INTERNAL_USER_IDS) ?? [
    "0b7d3c52-6f0e-4b7a-9a35-5d0c8c1a7e01",
    "1c8e4d63-7a1f-4c8b-8b46-6e1d9d2b8f02",
    "2d9f5e74-8b20-4d9c-9c57-7f2eae3c9003",
    "3ea06f85-9c31-4ead-8d68-803fbf4da104",
    "4fb17096-ad42-4fbe-9e79-9140c05eb205",
    "50c281a7-be53-40cf-8f8a-a251d16fc306",
  ],

  secureStoreService: process.env.EXPO_PUBLIC_SECURE_STORE_SERVICE || "com.tavelo.ovra.secure",
  crashReporterDsn: process.env.EXPO_PUBLIC_CRASH_REPORTER_DSN,

  mailDomain: process.env.EXPO_PUBLIC_MAIL_DOMAIN || "tavelo.example",
  supportAddress: {
    ja: process.env.EXPO_PUBLIC_SUPPORT_ADDRESS_JA || "support@tavelo.example",
    en: process.env.EXPO_PUBLIC_SUPPORT_ADDRESS_EN || "support-en@tavelo.example",
  },

  hosts: {
    /** This host serves the redirect pages ("/1/go/…"). */
    cloud: process.env.EXPO_PUBLIC_API_ENDPOINT || onPage("/api") || "https://api.tavelo.example",
    /** Links on this host open the application ("/app/…", "/alexa/link", "/zeel/link"). */
    appLink: process.env.EXPO_PUBLIC_APP_LINK_HOST || onPage("") || "https://link.tavelo.example",
    helpCenter: process.env.EXPO_PUBLIC_HELP_CENTER_HOST || "https://help.tavelo.example",
    /** The main help centre can also be reached under its vendor's address. */
    helpCenterVendor: process.env.EXPO_PUBLIC_HELP_CENTER_VENDOR_HOST || "https://tavelo-help.example",
    energyHelpCenter: process.env.EXPO_PUBLIC_ENERGY_HELP_CENTER_HOST || "https://energy-help.tavelo.example",
    webSite: process.env.EXPO_PUBLIC_WEB_SITE_HOST || "https://tavelo.example",
    englishWebSite: process.env.EXPO_PUBLIC_ENGLISH_WEB_SITE_HOST || "https://en.tavelo.example",
    store: process.env.EXPO_PUBLIC_STORE_HOST || "https://shop.tavelo.example",
    terms: process.env.EXPO_PUBLIC_TERMS_HOST || "https://terms.tavelo.example",
    statusPage: process.env.EXPO_PUBLIC_STATUS_PAGE_HOST || "https://status.tavelo.example",
    blog: process.env.EXPO_PUBLIC_BLOG_HOST || "https://engineering.tavelo.example",
    communityChat: "https://discord.gg",
    marketplace: "https://www.amazon.co.jp",
    appStore: "https://apps.apple.com",
    googlePlay: "https://play.google.com",
    macroPages: process.env.EXPO_PUBLIC_MACRO_PAGES_HOST || "https://github.com",
    macroTexts:
      process.env.EXPO_PUBLIC_MACRO_TEXTS_HOST ||
      onPage("/macro-texts") ||
      "https://raw.githubusercontent.com",
    weatherAttribution: process.env.EXPO_PUBLIC_WEATHER_ATTRIBUTION_HOST || "https://weather.example",
  },

  communityInviteCode: process.env.EXPO_PUBLIC_COMMUNITY_INVITE_CODE || "tavelo-community",
  marketplaceProductIds: {
    ovra3: "B0TAVELO30",
    ovraMini2: "B0TAVELOM2",
    ovraELite: "B0TAVELOEL",
    ovraNano: "B0TAVELONA",
  },

  /** These identifiers open other makers' applications, or their pages in the store. */
  partnerApps: {
    zeel: { storeId: "1600000000", packageId: "example.voltiq.zeel" },
    sesame: {
      packageId: "example.sesame",
      activityName: "example.sesame.MainActivity",
      iosLink: "sesame://",
    },
    morninPlus: { androidUri: "morninplus://launch", iosLink: "morninplus://" },
  },

  /** Each id has two bytes, the high one first. */
  ovraMatterVendorId: [0xff, 0xf1],
  ovraNanoMatterProductId: [0x80, 0x01],
  ovraTivanMatterProductId: [0x80, 0x02],
};
