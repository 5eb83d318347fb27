/*
 * Proves that the application's scripts are kept in the cache storage named "code", are served
 * from there by the service worker, and are replaced when another build is published. The test
 * serves a private copy of `dist/web`, which has to be built beforehand, because it renames a
 * script in it. It compares two sorted lists throughout: the paths that are kept and the paths
 * that the page's script tags ask for.
 */
import { cp, mkdtemp, readFile, rename, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";

import type { Page } from "playwright-core";
import { expect, it } from "vitest";

import { openBrowser, PHONE } from "../../../bench/page";
import { startSimulator } from "../../../simulator/server";

const SCRIPTS = "_expo/static/js/web";

/** The same application as another build would name it. */
async function publishAgain(folder: string): Promise<void> {
  const page = join(folder, "index.html");
  const html = await readFile(page, "utf8");
  const name = /index-[0-9a-f]+\.js/.exec(html)?.[0] ?? "";
  // Replaces just the last four digits, so `index-12ab34cd.js` becomes `index-12ab0000.js`. The
  // content stays the same, and the new name alone makes it another build.
  const next = name.replace(/[0-9a-f]{4}\.js/, "0000.js");
  await rename(join(folder, SCRIPTS, name), join(folder, SCRIPTS, next));
  await writeFile(page, html.replace(name, next));
}

const kept = (page: Page) =>
  page.evaluate(async () => {
    // Opening a cache that doesn't exist creates it, so the list is empty rather than an error
    // while nothing is kept yet.
    const requests = await (await caches.open("code")).keys();
    return requests.map(({ url }) => new URL(url).pathname).toSorted();
  });

const asked = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll<HTMLScriptElement>("script[defer]")]
      .map(({ src }) => new URL(src).pathname)
      .toSorted(),
  );

it("the code outlives the browser's cache, and a new build takes its place", async () => {
  const folder = await mkdtemp(join(tmpdir(), "build-"));
  await cp("dist/web", folder, { recursive: true });
  const simulator = await startSimulator({ dist: folder });
  const browser = await openBrowser();
  try {
    const context = await browser.newContext(PHONE);
    const page = await context.newPage();
    const open = async (address: string) => {
      await page.goto(address);
      await page.getByRole("tab", { name: "Control" }).waitFor();
    };
    await open(simulator.link);
    // The scripts may be stored after the screen is already visible, hence the poll.
    await expect.poll(() => kept(page), { timeout: 10_000 }).toEqual(await asked(page));

    // This empties the browser's HTTP cache but not the cache storage, so from here on the kept
    // scripts can't come from the former.
    await (await context.newCDPSession(page)).send("Network.clearBrowserCache");
    const sources: string[] = [];
    page.on("response", (response) => {
      const path = new URL(response.url()).pathname;
      if (response.fromServiceWorker()) sources.push(path);
    });
    await open(simulator.url);
    // Equal lists mean that each kept script was served by the worker, once, and that nothing else
    // was.
    expect(sources.toSorted()).toEqual(await kept(page));
    // What isn't kept still comes from the network.
    await page.getByRole("button", { name: "Settings" }).click();
    await page.getByRole("heading", { name: "Settings" }).waitFor();

    await publishAgain(folder);
    await open(simulator.url);
    expect((await asked(page)).join()).toContain("0000.js");
    // Equality also demands that the script with the old name is gone from the cache, not merely
    // that the new one was added.
    await expect.poll(() => kept(page), { timeout: 10_000 }).toEqual(await asked(page));
  } finally {
    await browser.close();
    await simulator.close();
    // The folder goes last, because the simulator serves from it until it is closed.
    await rm(folder, { recursive: true });
  }
});
