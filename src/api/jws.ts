import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { utf8ToBytes } from "@noble/hashes/utils.js";

const toBase64Url = (bytes: Uint8Array): string =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll("+", "-")
    .replaceAll("/", "_")
    .replaceAll("=", "");

const toSignature = (content: string, key: string): string =>
  toBase64Url(hmac(sha256, utf8ToBytes(key), utf8ToBytes(content)));

/**
 * Makes a compact JSON web signature ("HS256"). The key is used as text, even when it looks like hexadecimal.
 */
export function signClaims(claims: object, key: string, header: object = { typ: "JWT" }): string {
  const content = [{ alg: "HS256", ...header }, claims]
    .map((part) => toBase64Url(utf8ToBytes(JSON.stringify(part))))
    .join(".");
  return `${content}.${toSignature(content, key)}`;
}

const readPart = (part: string): Record<string, unknown> =>
  JSON.parse(atob(part.replaceAll("-", "+").replaceAll("_", "/"))) as Record<string, unknown>;

/**
 * Returns the claims of a token that was signed with this key by "HS256", and undefined for any other text.
 */
export function verifiedClaims(token: string, key: string): Record<string, unknown> | undefined {
  const [header = "", claims = ""] = token.split(".");
  const content = `${header}.${claims}`;
  if (token !== `${content}.${toSignature(content, key)}`) return undefined;
  return readPart(header).alg === "HS256" ? readPart(claims) : undefined;
}
