/*
 * Takes a token apart and computes its signature anew with Node's HMAC.
 */
import { createHmac } from "node:crypto";

import { expect, it } from "vitest";

import { settings } from "../settings";
import { anonymousUser } from "./anonymousUser";

it("signs a token that the cloud can check", () => {
  // The extra 900 ms show that the time is cut to whole seconds, not rounded.
  const { jwt } = anonymousUser(1_700_000_000_900);
  const [header = "", claims = "", signature] = jwt.split(".");
  expect(atob(header)).toBe('{"alg":"HS256","typ":"JWT"}');
  expect(atob(claims)).toBe('{"iss":"Tavelo/1.0.0","_iat":1700000000}');
  expect(settings.anonymousUserTokenKey).toMatch(/^[0-9a-f]{64}$/);
  // The key's 64 hex digits are used as text, not decoded to 32 bytes.
  const key = Buffer.from(settings.anonymousUserTokenKey, "utf8");
  expect(signature).toBe(createHmac("sha256", key).update(`${header}.${claims}`).digest("base64url"));
});
