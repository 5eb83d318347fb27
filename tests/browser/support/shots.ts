import { createHash } from "node:crypto";
import { existsSync, readdirSync, writeFileSync } from "node:fs";
import { setTimeout as wait } from "node:timers/promises";

import type { Locator, Page } from "playwright-core";

import { wordings } from "@/i18n/japanese";
import { specialTexts } from "@/i18n/texts/special";

import { JAPANESE } from "../../../simulator/world/languages/japanese";

/** `npm run shots` sets this. */
const FOLDER = process.env.SHOTS;

const PER_SCREEN = 3;
const SETTLED = 350;

const LOOKS = {
  light: { colorScheme: "light", size: { width: 390, height: 844 } },
  dark: { colorScheme: "dark", size: { width: 390, height: 844 } },
  small: { colorScheme: "light", size: { width: 320, height: 568 } },
  tablet: { colorScheme: "light", size: { width: 820, height: 1180 } },
} as const;

const table: Record<string, string> = {
  // Short ones like "W", which is Wednesday here, usually mean something else.
  ...Object.fromEntries(
    Object.values(specialTexts).flatMap(({ en, ja }) => (en.length > 2 ? [[en, ja]] : [])),
  ),
  ...wordings,
  ...JAPANESE,
};

/** Words that mean something else on these screens than elsewhere. */
const MEANINGS: [screen: RegExp, words: Record<string, string>][] = [
  [/Theme|Setting/, { Dark: specialTexts.Dark_mode.ja, Light: specialTexts.Light_mode.ja }],
  [/EcoCute/, { Full: wordings.Full }],
  [/SetupConnectWifi/, { Join: specialTexts.IOS_WIFI_DIALOG_Join.ja }],
];

const PLACEHOLDER = /\{\{(\w+)\}\}/g;

/** Finds the values that were filled into a text with placeholders. A repeated one must have the same value. */
function toPattern(english: string): RegExp {
  const escaped = english.replaceAll(/[\\^$.*+?()[\]|]/g, String.raw`\$&`);
  const source = escaped.replaceAll(PLACEHOLDER, (whole, name: string, at: number) =>
    escaped.indexOf(whole) < at ? String.raw`\k<${name}>` : `(?<${name}>.+)`,
  );
  return new RegExp(`^${source}$`, "s");
}

const templates = Object.entries(table)
  .filter(([english]) => english.includes("{{") && /[a-z]{3}/i.test(english.replaceAll(PLACEHOLDER, "")))
  .map(([english, japanese]) => ({ pattern: toPattern(english), japanese }));

function toJapanese(text: string, screen: string): string {
  const word = text.replaceAll("\u00A0", " ").trim();
  const meaning = MEANINGS.find(([where, words]) => where.test(screen) && words[word]);
  // The dot of a list's line is a text of its own.
  const known = meaning?.[1][word] ?? table[word] ?? table[`・${word}`]?.slice(1);
  if (known) return known;
  const template = templates.find(({ pattern }) => pattern.test(text));
  const values = template?.pattern.exec(text)?.groups ?? {};
  return (
    template?.japanese.replaceAll(PLACEHOLDER, (_, name: string) => toJapanese(values[name] ?? "", screen)) ??
    text
  );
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

/** This runs in the page. */
function findTexts(): Text[] {
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const texts: Text[] = [];
  while (walker.nextNode()) texts.push(walker.currentNode as Text);
  return texts;
}

const setScheme = (page: Page, scheme?: string) =>
  page.evaluate((value) => globalThis.__phone!.set("colorScheme", value), scheme);

/**
 * Puts Japanese texts into the English screen while `take` runs. The journey itself goes on in English, because
 * it finds everything by its English name.
 */
async function inJapanese(page: Page, screen: string, take: () => Promise<unknown>): Promise<void> {
  const texts = await page.evaluateHandle(findTexts);
  const write = (contents: string[]) =>
    texts.evaluate((nodes, data) => nodes.forEach((node, index) => (node.data = data[index]!)), contents);
  const english = await texts.evaluate((nodes) => nodes.map(({ data }) => data));
  await write(english.map((text) => toJapanese(text, screen)));
  await take();
  await write(english);
}

async function shoot(page: Page): Promise<void> {
  const { screen, text } = await page.evaluate(describe);
  const name = screen.replaceAll(/[^\w-]+/g, "_");
  // Figures change all the time and make no new picture.
  const content = createHash("md5")
    .update(text.replaceAll(/[\d:.,%°]+/g, ""))
    .digest("hex")
    .slice(0, 6);
  const pathOf = (look: string) => `${FOLDER}/${name}~${content}~${look}.png`;
  const known = readdirSync(FOLDER!).filter(
    (file) => file.startsWith(`${name}~`) && file.endsWith("~light.png"),
  );
  if (known.length >= PER_SCREEN || existsSync(pathOf("light"))) return;
  // The other workers see at once that this screen is taken.
  writeFileSync(pathOf("light"), "");
  const size = page.viewportSize()!;
  for (const [look, { colorScheme, size: wanted }] of Object.entries(LOOKS)) {
    await setScheme(page, colorScheme);
    await page.setViewportSize(wanted);
    await wait(SETTLED);
    await page.screenshot({ path: pathOf(look) });
    await inJapanese(page, screen, () => page.screenshot({ path: pathOf(`${look}-ja`) }));
  }
  await setScheme(page);
  await page.setViewportSize(size);
  await wait(SETTLED);
}

type Press = (this: Locator, ...args: unknown[]) => Promise<unknown>;

let isWatching = false;

/** From now on each press of a journey is preceded by pictures of the screen, in every look. */
export function takeShots(page: Page): void {
  if (isWatching) return;
  isWatching = true;
  const locators = Object.getPrototypeOf(page.locator("x")) as Record<string, Press>;
  for (const action of ["click", "tap", "fill"]) {
    const real = locators[action]!;
    locators[action] = async function (...args) {
      await this.first().waitFor();
      await shoot(this.page()).catch(() => {});
      return real.apply(this, args);
    };
  }
}
