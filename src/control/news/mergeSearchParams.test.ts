/*
 * Checks that parameters are added before the fragment, that the address's own values win, and
 * that text which isn't a full URL comes back unchanged.
 */
import { expect, it } from "vitest";

import { addQueryParams, mergeSearchParams } from "./mergeSearchParams";

const tracking = { utm_source: "app", utm_medium: "referral" };

it.each([
  ["nothing", undefined, ""],
  ["an empty address", "", ""],
  ["no query", "https://a.example/x#top", "https://a.example/x?utm_source=app&utm_medium=referral#top"],
  [
    "a parameter of the same name",
    "https://a.example/?b=1&utm_source=mail",
    "https://a.example/?utm_source=mail&utm_medium=referral&b=1",
  ],
  ["an address without a scheme", "a.example/news?id=1", "a.example/news?id=1"],
  ["words", "see you soon", "see you soon"],
])("adds parameters to %s", (_, address, expected) => {
  expect(addQueryParams(address, tracking)).toBe(expected);
});

// The query puts tag first with "x", then the address replaces its values with "a b" and "c&d". A
// Map keeps a replaced key's place, so tag still precedes q.
it("keeps every value of a repeated parameter and encodes what needs it", () => {
  expect(mergeSearchParams("https://a.example/?tag=a%20b&tag=c%26d", "tag=x&q=y")).toBe(
    "https://a.example/?tag=a%20b&tag=c%26d&q=y",
  );
});
