import { type BrowserContext, chromium, type Page } from "playwright-core";

const QUIET = ["--disable-background-networking", "--disable-component-update", "--disable-sync"];

export const PHONE = { viewport: { width: 390, height: 844 }, locale: "en-US", timezoneId: "Asia/Tokyo" };

export const openBrowser = (executablePath: string) => chromium.launch({ executablePath, args: QUIET });

const SEEN = "first seen at ";

/**
 * Every page of the context will log when the text was first painted, in milliseconds since its navigation.
 */
export async function watchFor(context: BrowserContext, text: string): Promise<void> {
  await context.addInitScript(
    ([wanted, seen]) => {
      const stands = () =>
        document.evaluate(
          `//*[normalize-space(text())=${JSON.stringify(wanted)}]`,
          document,
          null,
          XPathResult.BOOLEAN_TYPE,
        ).booleanValue;
      const observer = new MutationObserver(() => {
        if (!stands()) return;
        observer.disconnect();
        // The second frame starts when the first has been painted.
        requestAnimationFrame(() => requestAnimationFrame(() => console.debug(seen, performance.now())));
      });
      observer.observe(document, { childList: true, subtree: true, characterData: true });
    },
    [text, SEEN],
  );
}

/**
 * Opens a page and resolves with the time at which the watched text appeared. The page is not polled
 * meanwhile, because that would slow it down.
 */
export async function seenAfter(page: Page, open: () => Promise<unknown>): Promise<number> {
  const seen = page.waitForEvent("console", {
    predicate: (message) => message.text().startsWith(SEEN),
    timeout: 60_000,
  });
  await open();
  return Number((await seen).text().slice(SEEN.length));
}

export function median(values: number[]): number {
  return percentile(values, 50);
}

export function percentile(values: number[], share: number): number {
  const sorted = values.toSorted((a, b) => a - b);
  return sorted[Math.min(sorted.length - 1, Math.floor((sorted.length * share) / 100))] ?? Number.NaN;
}
