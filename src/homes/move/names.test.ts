/*
 * Checks how hub names are quoted and joined in English and Japanese, down to the bare word for an
 * empty list.
 */
import { afterEach, expect, it } from "vitest";

import { i18n, loadTexts } from "@/i18n";

import { listHubs } from "./names";

await loadTexts("ja");
// The locale is shared state, so it is reset after each case.
afterEach(() => void (i18n.locale = "en"));

it.each([
  ["en", [], "Ovra"],
  ["en", ["A"], "“A”"],
  ["en", ["A", "B"], "“A” and “B”"],
  ["en", ["A", "B", "C"], "“A”, “B” and “C”"],
  ["ja", ["A", "B", "C"], "「A」、「B」と「C」"],
])("lists in %s the hubs %j", (locale, names, text) => {
  i18n.locale = locale;
  expect(listHubs(names)).toBe(text);
});
