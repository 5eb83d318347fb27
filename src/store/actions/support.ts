/*
 * Leads a user to support, either through the help centre's form or through a mail that is filled
 * in beforehand. `openInquiryForm` chooses the way: it asks the cloud for a signed-in link, and
 * goes on to `mailToSupport` if that request fails. The mail joins the topic's questions with a
 * JSON report on the account, the phone and the devices. The application version and the system
 * name are worked out once, at import, and serve both ways.
 */
import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { logFailure } from "@/api/errors";
import { Linking, URLs } from "@/api/links";
import { settings } from "@/api/settings";
import { i18n, isJapanese } from "@/i18n";
import { supportQuestions } from "@/i18n/texts/store";
import { FLAG_ACTIVITY_NEW_TASK, intents } from "@/platform/intents";
import { phone } from "@/platform/phone";

import type { AppThunk, RootState } from "../rootState";
import { getAccountDashboard, getCountry } from "../selectors";

/**
 * Looks at own keys only, so a topic such as "toString" doesn't pass as one that has questions.
 */
const isTopic = (topic: string): topic is keyof typeof supportQuestions =>
  Object.hasOwn(supportQuestions, topic);

const appVersion = `${phone.appVersion}(${phone.buildNumber})`;
const systemName = phone.os === "ios" ? "iOS" : "Android";

/** Gives the address that opens a help-centre page with the user signed in. */
export const zendeskSSOLink = (returnTo: string): Promise<{ url: string }> =>
  client.GetZendeskLink(returnTo, appVersion, systemName, phone.osVersion, phone.model, phone.manufacturer);

/** Collects what support staff need to know, in the order that they are used to. */
function diagnose(state: RootState): string {
  const { user } = state.account;
  // JSON.stringify drops undefined fields, so a missing id or country is written as "-" to stay
  // visible.
  return JSON.stringify({
    me: { uuid: user?.id ?? "-", country: user?.country ?? "-" },
    env: {
      app: appVersion,
      system: phone.osVersion,
      name: systemName,
      model: phone.model,
      manufacturer: phone.manufacturer,
    },
    devices: getAccountDashboard(state).devices.map(({ serial_number }) => serial_number),
  });
}

async function openMail(address: string, subject: string, body: string): Promise<void> {
  if (phone.os === "ios") {
    // Encoding keeps a "&" in the text from ending the body early: "a&b" becomes "a%26b".
    const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
    return Linking.openURL(`mailto:${address}?${query}`);
  }
  // Extras travel outside the address, so they need no encoding. Android expects the recipients as
  // an array, even for a single one.
  const extras = {
    "android.intent.extra.EMAIL": [address],
    "android.intent.extra.SUBJECT": subject,
    "android.intent.extra.TEXT": body,
  };
  return intents.sendIntent("android.intent.action.SENDTO", extras, "mailto:", FLAG_ACTIVITY_NEW_TASK);
}

const mailToSupport =
  (topic: string): AppThunk =>
  async (_dispatch, getState) => {
    const state = getState();
    const { ja, en } = settings.supportAddress;
    // An unknown topic still gets a mail, just without questions.
    const questions = isTopic(topic) ? i18n.t(supportQuestions[topic]) : "";
    const note = i18n.t("leave these lines as is");
    const body = `${questions}\n\n\n\n\n\nDebug info (${note}):\n${diagnose(state)})`;
    // The country chooses the address here; the application's language plays no part.
    await openMail(getCountry(state.account.user) === "JP" ? ja : en, "Hi Tavelo Team", body);
  };

/**
 * Users in Japan get the help centre's form. Everybody else gets a mail, which is also the fallback when the
 * form cannot be opened.
 */
export const openInquiryForm =
  (topic: string, screenName: string, partner: string): AppThunk =>
  async (dispatch, getState) => {
    if (getState().account.user?.country === "JP" || isJapanese()) {
      try {
        const { url } = await zendeskSSOLink(URLs.InquiryForm);
        const parameters = {
          ITEM_ID: GAScreenItemID.OpenInquiryFormLink,
          SCREEN_NAME: screenName,
          PARTNER: partner,
        };
        void Linking.openURL(url, parameters).catch(logFailure("inquiry form:"));
        return;
      } catch (failure) {
        logFailure("zendeskSSOLink err:")(failure);
      }
    }
    void dispatch(mailToSupport(topic)).catch(logFailure("no mail application:"));
  };
