import { GAScreenItemID } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { Linking } from "@/api/links";
import { browser } from "@/platform/browser";

const QRIO_AUTH_CUSTOM_SCHEME_PATTERN = /^tavelo-ovra(?:-dev)?:\/\/app\/1\/qrio\?(.*)$/s;

function qrioAuthCustomSchemeParse(link: string | undefined) {
  const [, text] = QRIO_AUTH_CUSTOM_SCHEME_PATTERN.exec(link ?? "") ?? [];
  if (text === undefined) return undefined;
  const query = new URLSearchParams(text);
  return { code: query.get("code") ?? "", state: query.get("state") ?? "" };
}

const logUnopened = logFailure("the authorisation page was not opened:");

/**
 * Shows Qrio's authorisation page, and resolves with its answer if the browser inside the application brings one.
 * From the phone's own browser the answer comes as an incoming link instead.
 */
export async function doAuth(
  url: string,
  partner: string,
): Promise<{ code: string; state: string } | undefined> {
  try {
    if (await browser.isAvailable())
      return qrioAuthCustomSchemeParse(await browser.openAuth(url, "tavelo-ovra"));
  } catch (failure) {
    logUnopened(failure);
  }
  const analytics = { SCREEN_NAME: "QrioSetup", ITEM_ID: GAScreenItemID.QrioSetupLink, PARTNER: partner };
  await Linking.openURL(url, analytics).catch(logUnopened);
  return undefined;
}
