/*
 * Covers one and two codes in a row, an empty text, a missing digit, a wrong letter and a trailing
 * line break.
 */
import { expect, it } from "vitest";

import { isLinkCode } from "./linkCode";

it.each([
  ["0123456789abcDEF", true],
  ["0123456789abcdef".repeat(2), true],
  ["", false],
  ["0123456789abcde", false],
  ["0123456789abcdeg", false],
  ["0123456789abcdef\n", false],
])("takes %j for a link code: %s", (text, isCode) => {
  expect(isLinkCode(text)).toBe(isCode);
});
