import { readdirSync } from "node:fs";

import { expect, it } from "vitest";

import { specialTexts } from "./texts";

type Entry = { file: string; key: string; en: string; ja: string };

const folder = new URL("./texts/", import.meta.url);
const files = readdirSync(folder, { recursive: true, encoding: "utf8" }).filter(
  (file) => file.endsWith(".ts") && file !== "index.ts" && file !== "special.ts",
);

const entriesOf = async (file: string): Promise<Entry[]> => {
  const tables: Record<string, Record<string, string>> = await import(new URL(file, folder).pathname);
  return Object.values(tables).flatMap((table) =>
    Object.entries(table).map(([key, ja]) => ({ file, key, en: key, ja })),
  );
};

const special: Entry[] = Object.entries(specialTexts).map(([key, texts]) => ({
  file: "special.ts",
  key,
  ...texts,
}));
const entries = [...special, ...(await Promise.all(files.map(entriesOf))).flat()];

const placeholders = (text: string) => [...new Set(text.match(/\{\{\w+\}\}/g))].sort().join();

it("holds sound texts, one for each key", () => {
  const first = new Map<string, Entry>();
  const faults = entries.flatMap((entry) => {
    const { file, key, en, ja } = entry;
    const other = first.get(key) ?? entry;
    first.set(key, other);
    return [
      (!en || !ja) && "is empty",
      key.includes("|") && 'has a "|" in its key',
      placeholders(en) !== placeholders(ja) && "has other placeholders in Japanese",
      (other.ja !== ja || other.en !== en) && `reads differently in ${other.file}`,
    ].flatMap((fault) => (fault ? [`${file}: "${key}" ${fault}`] : []));
  });
  expect(entries.length).toBeGreaterThan(special.length);
  expect(faults).toEqual([]);
});
