import { createHmac } from "node:crypto";

import { expect, it } from "vitest";

import { createStateToken, isOwnStateToken } from "./stateToken";

const NOW = 1_800_000_000_000;
const HOUR = 3_600_000;

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString("base64url");

function signed(header: object, claims: object, key: string): string {
  const content = `${encode(header)}.${encode(claims)}`;
  return `${content}.${createHmac("sha256", key).update(content).digest("base64url")}`;
}

const own = createStateToken("login", NOW);
const exp = 1_800_003_600;

it("is a web token with nothing but its algorithm and its expiry", () => {
  expect(own).toBe(signed({ alg: "HS256" }, { exp }, "login"));
});

it.each([
  ["its own token", own, NOW, true],
  ["its own token in its last second", own, NOW + HOUR, true],
  ["a token that is too old", own, NOW + HOUR + 1000, false],
  ["the token of another login", createStateToken("other", NOW), NOW, false],
  ["a prolonged token", own.replace(encode({ exp }), encode({ exp: exp + 1 })), NOW, false],
  ["an unsigned token", `${encode({ alg: "none" })}.${encode({ exp })}.`, NOW, false],
  ["a token that names another algorithm", signed({ alg: "HS512" }, { exp }, "login"), NOW, false],
  ["a token without an expiry", signed({ alg: "HS256" }, {}, "login"), NOW, false],
  ["a token with a fourth part", `${own}.x`, NOW, false],
  ["any other text", "state", NOW, false],
])("judges %s", (_, state, now, isOwn) => {
  expect(isOwnStateToken(state, "login", now)).toBe(isOwn);
});
