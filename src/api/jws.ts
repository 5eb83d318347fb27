import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { utf8ToBytes } from "@noble/hashes/utils.js";

const toBase64Url = (bytes: Uint8Array): string =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll("+", "-")
    .replaceAll("/", "_")
    .replaceAll("=", "");

/** A compact JSON web signature ("HS256"). The key is the text itself, even when it spells bytes in hexadecimal. */
export function signClaims(claims: object, key: string): string {
  const content = [{ alg: "HS256", typ: "JWT" }, claims]
    .map((part) => toBase64Url(utf8ToBytes(JSON.stringify(part))))
    .join(".");
  return `${content}.${toBase64Url(hmac(sha256, utf8ToBytes(key), utf8ToBytes(content)))}`;
}
