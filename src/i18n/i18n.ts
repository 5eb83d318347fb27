import { Children, cloneElement, isValidElement, type ReactNode } from "react";

import { getLocales, onUpdateLocale } from "@/platform/locales";
import { phone } from "@/platform/phone";

import type { TextKey } from "./texts";
import { specialTexts } from "./texts/special";

export type { TextKey };
type TextValues = Record<string, string | number>;
type RunSequence = ReactNode[];

type Table = Record<string, string>;

const PLACEHOLDER = /\{\{(\w+)\}\}/g;

const specialIn = (language: "en" | "ja"): Table =>
  Object.fromEntries(Object.entries(specialTexts).map(([key, text]) => [key, text[language]]));

const translations: Record<string, Table | undefined> = {
  /** A key that is missing here is its own English wording. */
  en: specialIn("en"),
};

/** Hyphens inside "Wi-Fi" and a range, where no line may end. */
const HYPHENS = /(?<=Wi)-(?=Fi)|(?<=\}\})-(?=\{\{)/g;

/** Resolves when the language's texts are loaded. Until then, or if loading fails, the texts are English. */
export async function loadTexts(locale = i18n.locale): Promise<void> {
  if (!locale.startsWith("ja") || translations.ja) return;
  const { wordings } = await import("./japanese");
  const table = Object.entries({ ...wordings, ...specialIn("ja") });
  translations.ja = Object.fromEntries(table.map(([key, text]) => [key, text.replace(HYPHENS, "\u2011")]));
}

function translate(key: TextKey, options?: TextValues): string {
  const table = translations[i18n.locale] ?? translations[i18n.locale.split("-")[0] ?? ""] ?? translations.en;
  const text = table?.[key] || translations.en?.[key] || key;
  return options ? text.replace(PLACEHOLDER, (whole, name: string) => String(options[name] ?? whole)) : text;
}

/** Fills placeholders with React elements, and returns text and elements in the order of the translation. */
export function interpolateTextLink(text: string, options: Record<string, ReactNode> = {}): RunSequence {
  // Splitting by an expression with one group yields text and names in turn.
  const runs = text.split(PLACEHOLDER).map((piece, index) => (index % 2 ? options[piece] : piece));
  // React warns about an element without its own key even after `toArray`, which is used to drop absent
  // values.
  const keyed = runs.map((run, key) => (isValidElement(run) ? cloneElement(run, { key }) : run));
  return Children.toArray(keyed.filter((run) => run !== ""));
}

function translateWithRichTextInterpolation(key: TextKey, options?: Record<string, ReactNode>): RunSequence {
  return interpolateTextLink(translate(key), options);
}

export const i18n = {
  translations,
  defaultLocale: "en",
  fallbacks: true,
  defaultSeparator: "|",
  locale: getLocales()[0]?.languageTag ?? "en",
  t: translate,
  translate,
  tt: translateWithRichTextInterpolation,
};

if (phone.os === "android") {
  onUpdateLocale(({ locale }) => {
    i18n.locale = locale.startsWith("ja") ? "ja" : "en";
    loadTexts().catch(() => console.warn("the texts were not loaded"));
  });
}

/** The phone's first preferred language is read anew at every call. */
export function isJapanese(): boolean {
  return getLocales()[0]?.languageCode === "ja";
}
