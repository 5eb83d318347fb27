import { clock } from "@/platform/clock";
import { phone } from "@/platform/phone";

import { signClaims } from "../jws";
import { settings } from "../settings";

/** A new installation identifies itself to the cloud with this instead of an account. */
export const anonymousUser = (now = clock.now()) => ({
  jwt: signClaims(
    // The cloud reads "_iat" rather than the usual "iat".
    { iss: `Tavelo/${phone.appVersion}`, _iat: Math.floor(now / 1000) },
    settings.anonymousUserTokenKey,
  ),
});
