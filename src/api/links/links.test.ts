/*
 * Checks which address finally reaches the platform's `links.openURL` and what is logged on the
 * way. The phone's locales and the sign-on service are replaced, the opener and the analytics
 * logger are spied on, and the link code between them runs as it is. The locales, the link
 * services and `CountryLinking.country` are state shared by the tests, so the hooks set or reset
 * them around each one.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";

import { analytics } from "@/platform/analytics";
import { links } from "@/platform/links";
import type { PhoneLocale } from "@/platform/locales";

import { CountryLinking, Linking, openSupportURLWithCountry, setLinkServices, URLs } from ".";

/**
 * Vitest moves `vi.mock` above the imports, so an object that its factory uses has to come from
 * `vi.hoisted`. The mocked `getLocales` reads `phone.locales` at each call, which lets a test
 * replace the list.
 */
const phone = vi.hoisted(() => ({ locales: [] as PhoneLocale[] }));
vi.mock("@/platform/locales", () => ({ getLocales: () => phone.locales, onUpdateLocale: () => () => {} }));

const zendeskSSOLink = vi.fn<(page: string) => Promise<{ url?: string }>>();
const openURL = vi.spyOn(links, "openURL");
const logEvent = vi.spyOn(analytics, "logEvent");

// The sign-on fails by default, so a test that wants it to succeed must queue its own reply.
beforeEach(() => {
  openURL.mockResolvedValue();
  logEvent.mockResolvedValue();
  zendeskSSOLink.mockRejectedValue(new Error("no network"));
  setLinkServices({ zendeskSSOLink, getUserCountry: () => undefined });
  phone.locales = [{ languageTag: "en-US", languageCode: "en", countryCode: "US" }];
});

// Without this, the exact call counts would include the calls of earlier tests.
afterEach(() => {
  vi.clearAllMocks();
  CountryLinking.country = undefined;
});

// The columns are the user's country, the phone's language and country, and the expected page. One
// Japanese sign among the three is enough, as in the first row, where only the phone's country is
// JP.
test.each([
  [undefined, "en", "JP", "ja"],
  ["JP", "en", "US", "ja"],
  ["US", "ja", "US", "ja"],
  ["US", "en", "US", "other"],
  [undefined, undefined, undefined, "other"],
])(
  "a user of %s with a phone in %s-%s gets the %s page",
  async (country, languageCode, countryCode, page) => {
    // The row without a language stands for a phone that reports no locales at all.
    phone.locales = languageCode ? [{ languageTag: "", languageCode, countryCode: countryCode ?? null }] : [];
    await openSupportURLWithCountry(country, URLs.HelpCenterOvraE_ja, URLs.HelpCenterOvraE_en);
    expect(openURL).toHaveBeenCalledExactlyOnceWith(
      page === "ja" ? URLs.HelpCenterOvraE_ja : URLs.HelpCenterOvraE_en,
    );
    expect(zendeskSSOLink).not.toHaveBeenCalled();
  },
);

test("the main help centre opens signed in, and plainly when the sign-on fails", async () => {
  const page = URLs.HelpCenterOvra_ja;
  for (const reply of [{ url: "https://signed.in" }, {}]) {
    zendeskSSOLink.mockResolvedValueOnce(reply);
    await openSupportURLWithCountry("JP", page, page);
  }
  // No reply is queued for this third call, so it meets the rejection set in `beforeEach`.
  await openSupportURLWithCountry("JP", page, page);
  expect(openURL.mock.calls.flat()).toEqual(["https://signed.in", page, page]);

  openURL.mockRejectedValueOnce(new Error("refused"));
  await expect(openSupportURLWithCountry("JP", page, page)).resolves.toBeUndefined();
});

const SHOP = URLs.TaveloStoreShopify.split("?")[0];

// In the last row the link's own US replaces the JP value but keeps its place at the front of the
// map, so `country` comes before `q`.
test.each([
  [undefined, URLs.TaveloStoreShopify, URLs.TaveloStoreShopify],
  ["JP", URLs.TaveloStoreShopify, `${SHOP}?country=JP&utm_source=app&utm_medium=referral&utm_campaign=ovra`],
  ["JP", URLs.AmazonTaveloOvraNano, `${URLs.AmazonTaveloOvraNano}?country=JP`],
  ["JP", "https://a.example/?q=a%20b'&country=US", "https://a.example/?country=US&q=a%20b%27"],
])("with the country %s, %s opens %s", (country, address, opened) => {
  CountryLinking.country = country;
  CountryLinking.openURL(address);
  expect(openURL).toHaveBeenCalledExactlyOnceWith(opened);
});

test("an opened link is counted with the caller's parameters going first, an unsupported one is neither", async () => {
  await Linking.openURL("https://a.example");
  expect(logEvent).not.toHaveBeenCalled();

  logEvent.mockRejectedValueOnce(new Error("offline"));
  await Linking.openURL("https://a.example", {});
  await Linking.openURL("https://a.example", { CONTENT_TYPE: "own", ITEM_ID: "NewsModalLink" });
  expect(logEvent.mock.calls).toEqual([
    ["SELECT_CONTENT", { CONTENT_TYPE: "external_link" }],
    ["SELECT_CONTENT", { CONTENT_TYPE: "own", ITEM_ID: "NewsModalLink" }],
  ]);
  // The call without parameters is opened as well, only not logged.
  expect(openURL).toHaveBeenCalledTimes(3);

  await Linking.openURL("unknown-app://", {});
  expect(openURL).toHaveBeenCalledTimes(3);
  expect(logEvent).toHaveBeenCalledTimes(2);

  openURL.mockRejectedValueOnce(new Error("refused"));
  await expect(Linking.openURL("https://a.example")).rejects.toThrow("refused");
});

test("a page's fragment stands after the tracking code", () => {
  expect(URLs.ReadSetupDetail).toMatch(/\?utm_source=app&utm_medium=referral&utm_campaign=app#title4$/);
});
