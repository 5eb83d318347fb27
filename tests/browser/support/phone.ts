import type { BrowserContextOptions, Page } from "playwright-core";

import { shareDate } from "./clock";
import type { App } from "./start";
import { followRequests } from "./traffic";

// The panel reaches the phone's stand-ins over a socket, which a click can overtake. These steps go to the page itself.

/** Sets the phone's situation, such as `{ bluetooth: "off" }`, until the page is loaded anew. */
export const setPhone = (page: Page, situation: object) =>
  page.evaluate((members) => {
    for (const [name, value] of members) globalThis.__phone!.set(name as never, value as never);
  }, Object.entries(situation));

export const pressBackKey = (page: Page) => page.evaluate(() => globalThis.__phone!.send("back", undefined));

export const openLink = (page: Page, link: string) =>
  page.evaluate((url) => globalThis.__phone!.send("link", url), link);

/** Lists what the application has asked of the phone, or of one of its facilities. */
export async function recorded(page: Page, facility?: string) {
  const records = await page.evaluate(() => globalThis.__phone!.records);
  return records.filter((record) => !facility || record.facility === facility);
}

/** Lists what the application has handed to the phone's operation of this name. */
export const asked = async (page: Page, name: string) =>
  (await recorded(page)).filter((record) => record.name === name).map(({ data }) => data);

/** The user looks at another application, and returns. */
export async function comeBack(page: Page): Promise<void> {
  await setPhone(page, { appState: "background" });
  await setPhone(page, { appState: "active" });
}

/** Gives another person's phone, on which nobody is signed in. */
export async function anotherPhone({ context, page }: App, options?: BrowserContextOptions): Promise<Page> {
  const own = await context
    .browser()!
    .newContext({ viewport: page.viewportSize(), locale: "en-US", ...options });
  context.once("close", () => void own.close());
  await shareDate(own);
  const other = await own.newPage();
  followRequests(other);
  return other;
}

/** This runs in the page. It gives the records of a table as text, decrypted where they are sealed. */
async function readTable(table: "storage" | "secure"): Promise<string> {
  const resultOf = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve) => (request.onsuccess = () => resolve(request.result)));
  const database = await resultOf(indexedDB.open("tavelo"));
  const all = (name: string) => resultOf(database.transaction(name).objectStore(name).getAll());
  const [records, [key]] = [await all(table), await all("keys")];
  database.close();
  if (table === "storage") return records.join();
  const opened = records.map(({ iv, data }) => crypto.subtle.decrypt({ name: "AES-GCM", iv }, key, data));
  return (await Promise.all(opened)).map((bytes) => new TextDecoder().decode(bytes)).join();
}

export const storedAccount = (page: Page) => page.evaluate(readTable, "storage" as const);

export const storedLogin = (page: Page) => page.evaluate(readTable, "secure" as const);
