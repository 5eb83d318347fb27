import * as Localization from "expo-localization";
import { AppState } from "react-native";

import type { Locales, PhoneLocale } from "./contract";

export type { PhoneLocale };

export const getLocales: Locales["getLocales"] = () =>
  Localization.getLocales().map(({ languageTag, languageCode, regionCode }) => ({
    languageTag,
    languageCode,
    countryCode: regionCode,
  }));

/**
 * On Android the language changes while the application is in the background, so it is checked on returning.
 */
export const onUpdateLocale: Locales["onUpdateLocale"] = (listener) => {
  let last = getLocales()[0]?.languageTag;
  const subscription = AppState.addEventListener("change", () => {
    const now = getLocales()[0]?.languageTag;
    if (now && now !== last) listener({ locale: now });
    last = now;
  });
  return () => subscription.remove();
};
