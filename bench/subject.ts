import type { Browser, Locator, Page } from "playwright-core";

import type { RunningSimulator } from "../simulator/server";
import { type Crowd, signedIn } from "./measures";
import { median, seenAfter } from "./page";

export interface Bench {
  browser: Browser;
  simulator: RunningSimulator;
  crowd: Crowd;
  runs: number;
}

export type Figure = [what: string, value: string, goal: string];

export const ms = (value: number) => `${value.toFixed(value < 10 ? 2 : 0)} ms`;

/** Launches the application once for each run, and gives the median of each figure that `measure` takes. */
export async function inEachLaunch<Name extends string>(
  { browser, simulator, crowd, runs }: Bench,
  measure: (page: Page) => Promise<Record<Name, number>>,
): Promise<Record<Name, number>> {
  const context = await signedIn(browser, crowd);
  const taken: Record<string, number[]> = {};
  for (let run = 0; run < runs; run++) {
    const page = await context.newPage();
    await seenAfter(page, () => page.goto(simulator.url));
    // The application prefetches code once the first tiles are shown, and that must be over before measuring.
    await page.waitForTimeout(3000);
    for (const [name, value] of Object.entries<number>(await measure(page))) (taken[name] ??= []).push(value);
    await page.close();
  }
  await context.close();
  const medians = Object.entries(taken).map(([name, values]) => [name, median(values)]);
  return Object.fromEntries(medians) as Record<Name, number>;
}

/**
 * This runs in the page and measures the time from the finger's release to the first painted frame in which
 * more elements match `awaited` than before.
 */
function awaitOpening(awaited: string): void {
  const count = () =>
    awaited.startsWith("//")
      ? document.evaluate(`count(${awaited})`, document, null, XPathResult.NUMBER_TYPE).numberValue
      : document.querySelectorAll(awaited).length;
  const before = count();
  (globalThis as unknown as { opened: Promise<number> }).opened = new Promise((resolve) => {
    let pressed = 0;
    addEventListener("pointerup", () => (pressed = performance.now()), { once: true, capture: true });
    const observer = new MutationObserver(() => {
      if (!pressed || count() <= before) return;
      observer.disconnect();
      requestAnimationFrame(() => requestAnimationFrame(() => resolve(performance.now() - pressed)));
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true, attributes: true });
  });
}

/**
 * Measures the milliseconds from a tap to the frame that shows `awaited`, which is a CSS selector or an XPath
 * beginning with "//".
 */
export async function tapUntil(page: Page, target: Locator, awaited: string): Promise<number> {
  await target.waitFor();
  await page.evaluate(awaitOpening, awaited);
  await target.click();
  const time = await page.evaluate(() => (globalThis as unknown as { opened: Promise<number> }).opened);
  // The slide animation must have ended before the next tap.
  await page.waitForTimeout(800);
  return time;
}
