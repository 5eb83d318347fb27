/*
 * Joins all rows of the `storage` table, through a connection of its own that is closed again so
 * that it blocks no later upgrade.
 */
import type { Page } from "playwright-core";

/** What the browser keeps of the account, as text. */
export const storedAccount = (page: Page): Promise<string> =>
  page.evaluate(async () => {
    const opened = indexedDB.open("tavelo");
    await new Promise((done) => (opened.onsuccess = done));
    const request = opened.result.transaction("storage").objectStore("storage").getAll();
    await new Promise((done) => (request.onsuccess = done));
    opened.result.close();
    return request.result.join();
  });
