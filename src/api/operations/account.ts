/*
 * Declares the cloud calls for accounts: creating one, signing in, changing the email address or
 * the profile, and reading settings. A declaration names a path and, where needed, the fields to
 * send and a function that turns the reply into a typed value. The email flows take two steps: one
 * call submits the address, and a second one, marked `magicLink`, carries a code or token in its
 * path. The calls that return a session share `toLoginResponse`.
 */
import { i18n } from "@/i18n";
import { LoginDashboard, toSettings } from "@/model/home";
import { isObject, type JsonObject, toObject } from "@/model/json";

import { anonymousUser } from "../anonymous/anonymousUser";
import { UpdateEmailIsSameAsCurrentError } from "../errors";
import { get, post } from "../http/declare";
import { asReceived } from "../http/results";

export interface LoginResponse {
  /** The anonymous user has no "email". */
  account: JsonObject & { email?: string };
  session: JsonObject & { access_token: string };
  dashboard: LoginDashboard;
}

/**
 * Throws when `access_token` is missing, empty or not a string, so a caller that gets a result can
 * rely on having a token.
 */
function toLoginResponse(body: unknown): LoginResponse {
  const { account, session, dashboard } = toObject(body, "login");
  // The token is taken out and put back after the check, which gives it the type `string`; the
  // other session fields pass through unchanged.
  const { access_token, ...others } = toObject(session, "session");
  if (!access_token || typeof access_token !== "string") throw new TypeError("access token is missing");
  return {
    account: toObject(account, "account") as LoginResponse["account"],
    session: { ...others, access_token },
    dashboard: new LoginDashboard(dashboard),
  };
}

export const CreateUser = post({
  path: "/1/users",
  // The arrow delays `anonymousUser()` until the form is built, instead of running it while this
  // module loads.
  form: () => anonymousUser(),
  result: toLoginResponse,
  bareFailures: true,
});

export const ValidateEmail = post({
  path: "/1/validate_email",
  form: ["email"],
  result: asReceived<{ has_account: boolean; is_valid: boolean; address: string }>,
  bareFailures: true,
});

export const CreateAccount = post({
  path: "/2/accounts/emails",
  form: (email: string, nickname: string) => ({ email, nickname, agreement: "y" }),
  bareFailures: true,
});

export const CreateAccountWithMagicLink = post({
  path: "/2/accounts/emails/{code}",
  result: toLoginResponse,
  bareFailures: true,
  magicLink: true,
});

export const loginEmail = post({
  path: "/1/emails",
  form: ["email"],
  result: asReceived<{ has_account: boolean }>,
  bareFailures: true,
});

export const loginWithMagicLink = post({
  path: "/1/emails/{token}",
  result: toLoginResponse,
  bareFailures: true,
  magicLink: true,
});

export const UpdateEmail = post({
  path: "/2/accounts/me/emails",
  form: ["email"],
  // A reply that is no failure by itself can still become an error here. An empty `message_id`
  // counts as a missing one.
  result(body) {
    // Without a message the cloud has sent no mail to confirm the change.
    if (isObject(body) && body.message_id) return body;
    // The text is translated when the error is created, so it follows the language in use at that
    // moment.
    throw new UpdateEmailIsSameAsCurrentError(
      i18n.t("This email address is same as your current one and cannot be update"),
    );
  },
});

export const UpdateEmailWithMagicLink = post({
  path: "/2/accounts/me/emails/{code}",
  result: asReceived<{ email: string }>,
  magicLink: true,
});

export type Profile = {
  nickname?: string;
  temp_unit?: "c" | "f";
  distance_unit?: "metric" | "imperial";
  country?: string;
};

export const UpdateProfile = post({
  path: "/1/users/me",
  // The fields of `Profile` are optional, so a caller can pass just the ones to change, while the
  // reply is typed as holding all four.
  form: (profile: Profile) => profile,
  result: asReceived<JsonObject & Required<Profile>>,
});

export const AcceptPrivacyPolicy = post({ path: "/1/agreement/privacy_policy", bareFailures: true });
export const DeleteAccount = post({ path: "/1/accounts/me/delete", bareFailures: true });

const DEVICE_TYPES: Partial<Record<string, number>> = { ios: 1, android: 2 };

export const FcmTokens = post({
  path: "/1/fcm_tokens",
  // For "ios" this gives `device_type` 1 and for "android" 2; a platform that is not in the table
  // gives undefined.
  form: (token: string, platform: string) => ({ token, device_type: DEVICE_TYPES[platform] }),
});

export const FetchSettings = get({
  path: "/1/settings",
  result: toSettings,
});

export const GetZendeskLink = get({
  path: "/1/zendesk/sso",
  query: ["return_to", "app_version", "os", "os_version", "model", "manufacturer"],
  result: asReceived<{ url: string }>,
});

export const GetElectricityLink = get({ path: "/1/electricity_link" });
