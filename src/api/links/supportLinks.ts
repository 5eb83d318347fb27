import { links } from "@/platform/links";
import { getLocales } from "@/platform/locales";

import { describeError } from "../errors";
import { settings } from "../settings";
import { linkServices } from "./linkServices";

/** This is looser than `isJapanese`: a phone in Japan counts whatever its language. */
function maybeJapanLocale(): boolean {
  const [first] = getLocales();
  return first?.languageCode === "ja" || first?.countryCode === "JP";
}

async function signIn(page: string): Promise<string> {
  if (!page.startsWith(`${settings.hosts.helpCenter}/`)) return page;
  try {
    const { url } = await linkServices().zendeskSSOLink(page);
    if (url) return url;
    console.warn("help centre sign-on: the reply holds no address");
  } catch (error) {
    console.warn("help centre sign-on:", describeError(error));
  }
  return page;
}

/**
 * Opens a support page, signing the user in if it belongs to the main help centre. The promise never rejects.
 */
export async function openSupportURLWithCountry(
  country: string | undefined,
  jaURL: string,
  otherURL = jaURL,
): Promise<void> {
  const page = country === "JP" || maybeJapanLocale() ? jaURL : otherURL;
  await links.openURL(await signIn(page)).catch(() => {});
}

export const useOpenSupportURLWithCountry = (jaURL: string, otherURL?: string) => (): void =>
  void openSupportURLWithCountry(linkServices().getUserCountry(), jaURL, otherURL);
