import type { Locales, PhoneLocale } from "./contract";

export type { PhoneLocale };

const toLocale = (languageTag: string): PhoneLocale => {
  const { language, region } = new Intl.Locale(languageTag);
  return { languageTag, languageCode: language, countryCode: region ?? null };
};

const USUAL_TAGS: Record<string, string> = { ja: "ja-JP", en: "en-US" };

/** `?lang=ja` in the address takes precedence over the browser's own list. */
function chosen(): string[] {
  const language = globalThis.location && new URLSearchParams(globalThis.location.search).get("lang");
  if (!language) return [];
  try {
    return Intl.getCanonicalLocales(USUAL_TAGS[language] ?? language);
  } catch {
    // A mistyped language must not keep the application from starting.
    return [];
  }
}

const wanted = chosen();

export const getLocales: Locales["getLocales"] = () =>
  [...wanted, ...(globalThis.navigator?.languages ?? [])].map(toLocale);

// The page's language determines the shapes of characters and where lines may break.
if (globalThis.document) document.documentElement.lang = getLocales()[0]?.languageCode === "ja" ? "ja" : "en";

export const onUpdateLocale: Locales["onUpdateLocale"] = (listener) => {
  const report = () => listener({ locale: getLocales()[0]?.languageTag ?? "en" });
  globalThis.addEventListener?.("languagechange", report);
  return () => globalThis.removeEventListener?.("languagechange", report);
};
