import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, writeFileSync } from "node:fs";
import { setTimeout as wait } from "node:timers/promises";

import type { Locator, Page } from "playwright-core";

import { wordings } from "@/i18n/japanese";

import { JAPANESE } from "../../../simulator/world/languages/japanese";

/** `npm run shots` sets these. */
const { SHOTS: FOLDER, SHOTS_LANGUAGE: LANGUAGE } = process.env;

const PER_SCREEN = 3;
const SETTLED = 350;

const LOOKS = {
  light: { colorScheme: "light", size: { width: 390, height: 844 } },
  dark: { colorScheme: "dark", size: { width: 390, height: 844 } },
  small: { colorScheme: "light", size: { width: 320, height: 568 } },
  tablet: { colorScheme: "light", size: { width: 820, height: 1180 } },
} as const;

const PLACEHOLDER = /\\\{\\\{(\w+)\\\}\\\}/g;
const escaped = (text: string) => text.replaceAll(/[\\^$.*+?()[\]{}|]/g, "\\$&");

const table: Record<string, string> = { ...JAPANESE, ...wordings };
const texts = Object.keys(table).toSorted((a, b) => b.length - a.length);

const templates = texts
  .filter((english) => /\{\{.*[a-z]{3}|[a-z]{3}.*\{\{/i.test(english.replaceAll(/(?<=\{\{)\w+/g, "")))
  .map((english) => ({
    names: [...english.matchAll(/\{\{(\w+)\}\}/g)].map(([, name]) => name),
    pattern: new RegExp(`^${escaped(english).replaceAll(PLACEHOLDER, "(.+)")}$`, "s"),
    japanese: table[english]!,
  }));

function fillTemplate(name: string): string | undefined {
  const template = templates.find(({ pattern }) => pattern.test(name));
  const values = template?.pattern.exec(name)?.slice(1) ?? [];
  return template?.japanese.replaceAll(
    /\{\{(\w+)\}\}/g,
    (_, key: string) => values[template.names.indexOf(key)] ?? "",
  );
}

const words = new RegExp(`\\b(${texts.filter((text) => /^[\w ]{2,}$/.test(text)).join("|")})\\b`, "g");
const translateWords = (text: string) => text.replaceAll(words, (word) => table[word]!);

/** The journeys name things in English. This finds the same things on a Japanese screen. */
function toJapanese(name: unknown): unknown {
  if (typeof name === "string") return table[name] ?? fillTemplate(name) ?? translateWords(name);
  if (!(name instanceof RegExp)) return name;
  const found = texts.filter((english) => name.test(english));
  const wanted = found.map((english) => escaped(table[english]!).replaceAll(PLACEHOLDER, ".+"));
  return new RegExp([name.source, translateWords(name.source), ...wanted].join("|"), name.flags);
}

type Method = (this: unknown, ...args: unknown[]) => unknown;

function replace(owner: object, name: string, make: (real: Method) => Method): void {
  const methods = owner as Record<string, Method>;
  methods[name] = make(methods[name]!);
}

/** This runs in the page. */
function describe() {
  const views = globalThis.__phone!.records.filter(({ facility }) => facility === "analytics");
  const names = views.map(
    ({ data }) => (data as { parameters?: { screen_name?: string } })?.parameters?.screen_name,
  );
  const layers = ["alertdialog", "dialog"].filter((role) => document.querySelector(`[role=${role}]`));
  return { screen: [names.findLast(Boolean), ...layers].join("-"), text: document.body.innerText };
}

const setScheme = (page: Page, scheme?: string) =>
  page.evaluate((value) => globalThis.__phone!.set("colorScheme", value), scheme);

async function shoot(page: Page): Promise<void> {
  const { screen, text } = await page.evaluate(describe);
  const name = screen.replaceAll(/[^\w-]+/g, "_");
  // Figures change all the time and make no new picture.
  const content = createHash("md5")
    .update(text.replaceAll(/[\d:.,%°]+/g, ""))
    .digest("hex")
    .slice(0, 6);
  const folder = `${FOLDER}/${LANGUAGE}`;
  const first = `${folder}/${name}~${content}~light.png`;
  const known = readdirSync(folder).filter(
    (file) => file.startsWith(`${name}~`) && file.endsWith("light.png"),
  );
  if (known.length >= PER_SCREEN || existsSync(first)) return;
  // The other workers see at once that this screen is taken.
  writeFileSync(first, "");
  const size = page.viewportSize()!;
  for (const [look, { colorScheme, size: wanted }] of Object.entries(LOOKS)) {
    await setScheme(page, colorScheme);
    await page.setViewportSize(wanted);
    await wait(SETTLED);
    await page.screenshot({ path: first.replace("light.png", `${look}.png`) });
  }
  await setScheme(page);
  await page.setViewportSize(size);
  await wait(SETTLED);
}

let isWatching = false;

/** From now on each press of a journey is preceded by pictures of the screen, in every look. */
export function takeShots(page: Page): void {
  if (isWatching) return;
  isWatching = true;
  mkdirSync(`${FOLDER}/${LANGUAGE}`, { recursive: true });
  const pages = Object.getPrototypeOf(page) as object;
  const locators = Object.getPrototypeOf(page.locator("x")) as object;
  for (const action of ["click", "tap", "fill"])
    replace(
      locators,
      action,
      (real) =>
        async function (this: unknown, ...args) {
          const target = this as Locator;
          await target.first().waitFor();
          await shoot(target.page()).catch(() => {});
          return real.apply(this, args);
        },
    );
  if (LANGUAGE !== "ja") return;
  for (const owner of [pages, locators]) {
    for (const query of ["getByText", "getByLabel"])
      replace(
        owner,
        query,
        (real) =>
          function (this: unknown, name, ...rest) {
            return real.call(this, toJapanese(name), ...rest);
          },
      );
    replace(
      owner,
      "getByRole",
      (real) =>
        function (this: unknown, role, options) {
          const { name } = (options ?? {}) as { name?: unknown };
          return real.call(this, role, {
            ...(options as object),
            ...(name ? { name: toJapanese(name) } : {}),
          });
        },
    );
  }
}
