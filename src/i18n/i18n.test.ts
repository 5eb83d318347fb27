import { createElement, isValidElement } from "react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";

import type { PhoneLocale } from "@/platform/locales";

const locales = vi.hoisted(() => ({
  preferred: [] as PhoneLocale[],
  report: (_event: { locale: string }): void => undefined,
}));

vi.mock("@/platform/locales", () => ({
  getLocales: () => locales.preferred,
  onUpdateLocale: (listener: typeof locales.report) => {
    locales.report = listener;
    return () => undefined;
  },
}));

const { i18n, interpolateTextLink, isJapanese, loadTexts } = await import("./i18n");
await loadTexts("ja");

const phoneIn = (languageCode: string, countryCode: string): PhoneLocale[] => [
  { languageTag: `${languageCode}-${countryCode}`, languageCode, countryCode },
];

beforeEach(() => {
  i18n.locale = "en-US";
});

afterEach(() => {
  locales.preferred = [];
});

describe("looking up a text", () => {
  it.each([
    ["ja-JP", "キャンセル"],
    ["ja", "キャンセル"],
    ["en-JP", "Cancel"],
    ["fr-FR", "Cancel"],
    ["zh-Hans-JP", "Cancel"],
  ])("reads %s", (locale, text) => {
    i18n.locale = locale;
    expect(i18n.t("Cancel")).toBe(text);
  });

  it("fills placeholders, and keeps the blanks of sentence pieces", () => {
    expect(i18n.t("Humidity higher than {{value}}%", { value: 0 })).toBe("Humidity higher than 0%");
    // A value is text, never a pattern.
    expect(i18n.t("{{time}}, {{days}}", { time: "{{days}}", days: "$&" })).toBe("{{days}}, $&");
    expect(i18n.t("SEM_ACTION_One time")).toBe("a ");
  });

  it("keeps a Japanese line from ending inside a word", () => {
    i18n.locale = "ja";
    expect(i18n.t("Update Wireless LAN settings")).toBe("Wi\u2011Fiの設定を変更");
  });

  it("follows the phone's language on Android", () => {
    locales.report({ locale: "ja-JP" });
    expect(i18n.t("Cancel")).toBe("キャンセル");
    locales.report({ locale: "de-DE" });
    expect(i18n.t("Cancel")).toBe("Cancel");
  });
});

describe("rich texts", () => {
  const bold = createElement("b", null, "08:00");

  it("puts elements where the language wants them", () => {
    const runs = (locale: string) => {
      i18n.locale = locale;
      return i18n
        .tt("{{time}}, {{days}}", { time: bold, days: "Mon" })
        .map((run) => (isValidElement(run) ? "*" : run));
    };
    expect(runs("en")).toEqual(["*", ", ", "Mon"]);
    expect(runs("ja")).toEqual(["Mon", " ", "*"]);
  });

  it("fills a name at each of its places, with keys for the screen toolkit", () => {
    const runs = interpolateTextLink("{{name}}\n and {{name}}", { name: bold });
    expect(runs).toMatchObject([{ type: "b" }, "\n and ", { type: "b" }]);
    expect(new Set(runs.map((run) => (isValidElement(run) ? run.key : run))).size).toBe(3);
  });
});

it("tells a Japanese phone by its first language, whatever the country", () => {
  expect(isJapanese()).toBe(false);
  locales.preferred = phoneIn("ja", "US");
  expect(isJapanese()).toBe(true);
  locales.preferred = [...phoneIn("en", "JP"), ...phoneIn("ja", "JP")];
  expect(isJapanese()).toBe(false);
});
