/*
 * Checks how a page's address becomes that of its raw text, which addresses are refused, and where
 * the size limit of a macro lies.
 */
import { afterEach, expect, it, vi } from "vitest";

import { toRawAddress, validateGithubUrlThenFetchMacro } from "./fetchMacro";

afterEach(() => vi.unstubAllGlobals());

const PAGE = "https://github.com/me/macros/blob/main/";

// Only the "blob" in third place is dropped, after empty segments are removed. A port is carried
// over, and exactly 1024 characters still pass.
it.each([
  [`${PAGE}dir/on.json`, "/me/macros/main/dir/on.json"],
  [`${PAGE}blob//on.json?a=1#b`, "/me/macros/main/blob/on.json?a=1#b"],
  ["https://GITHUB.com:8443/blob/blob/blob/main/on", ":8443/blob/blob/main/on"],
  [PAGE.padEnd(1024, "a"), `/me/macros/main/${"a".repeat(1024 - PAGE.length)}`],
])("finds the text of page %#", (page, rest) =>
  expect(toRawAddress(page)).toBe(`https://raw.githubusercontent.com${rest}`),
);

// In the fifth row "github.com" is merely the user name before the "@", and the host is
// example.org. The last row names a branch but no file.
it.each([
  ["must not be empty", ""],
  ["is too long", PAGE.padEnd(1025, "a")],
  ["does not look like URL", "github.com/me"],
  ["must be https, but it is http:.", "http://github.com/me/macros/blob/main/on"],
  ["must be github.com, but it is example.org.", "https://github.com@example.org/me/macros/blob/main/on"],
  ["paths are incorrect", "https://github.com/me/macros/blob/main"],
])("says that an address %s", (complaint, address) => expect(() => toRawAddress(address)).toThrow(complaint));

it("takes a text of up to 40960 characters, and never an error page", async () => {
  const fetched = (length: number, status = 200) => {
    // `fetch` is replaced, so the length and status are set here and no network is needed.
    vi.stubGlobal("fetch", async () => new Response("m".repeat(length), { status }));
    return validateGithubUrlThenFetchMacro(`${PAGE}on`);
  };
  await expect(fetched(40_960)).resolves.toHaveLength(40_960);
  await expect(fetched(40_961)).rejects.toThrow("macro size exceeds 40kb");
  await expect(fetched(10, 404)).rejects.toThrow("HTTP 404");
});
