import { isJapanese } from "@/i18n";

import { settings } from "../settings";

const { hosts } = settings;

const TermsOfUse = () => `${hosts.terms}/${isJapanese() ? "ja" : "en"}/`;

/** These addresses are functions because they depend on the phone's language at the moment of the call. */
export const LocalizedURLs = {
  TermsOfUse,
  PrivacyPolicy: () => `${TermsOfUse()}privacy/`,
};
