import { JAPANESE } from "./japanese";

export type Language = "en" | "ja";

/** The application speaks Japanese to whoever prefers it to all other languages, and English to everybody else. */
export const toLanguage = (preferred = ""): Language => (/^ja\b/i.test(preferred) ? "ja" : "en");

const TABLES = {
  ja: new Map(Object.entries(JAPANESE)),
  en: new Map(Object.entries(JAPANESE).map(([english, japanese]) => [japanese, english])),
};

/** These members hold text for people to read. Every other text is an identifier. */
const READ = /^(\w+_)?(name|nickname|label|title|description|text|tag|message)$/;

/** Puts the known names inside the records into that language, in place. What a user has typed stays. */
export function translate<Value>(value: Value, language: Language, seen = new Set<unknown>()): Value {
  if (typeof value !== "object" || value === null || seen.has(value)) return value;
  seen.add(value);
  if (value instanceof Map || value instanceof Set) {
    for (const held of value.values()) translate(held, language, seen);
    return value;
  }
  const record = value as Record<string, unknown>;
  for (const [member, held] of Object.entries(record)) {
    if (typeof held !== "string") translate(held, language, seen);
    else if (READ.test(member)) record[member] = TABLES[language].get(held) ?? held;
  }
  return value;
}
