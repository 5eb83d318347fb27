import { clock } from "@/platform/clock";
import { phone } from "@/platform/phone";

import { encodeForm } from "./http/encoding";
import { signClaims } from "./jws";
import { settings } from "./settings";

/** What a new installation shows the cloud instead of an account. */
export const anonymousUser = (now = clock.now()) => ({
  jwt: signClaims(
    // "_iat", not "iat": the cloud reads this name.
    { iss: `Tavelo/${phone.appVersion}`, _iat: Math.floor(now / 1000) },
    settings.anonymousUserTokenKey,
  ),
});

export const createUserPayload = (): string => encodeForm(anonymousUser());
