import type { Page, Request } from "playwright-core";
import { afterEach, beforeEach, expect } from "vitest";

import { type App, start } from "../support/start";
import { button, sent } from "../support/steps";

export let app: App;
export let page: Page;
const underWay = new Set<Request>();

/** Each test gets the family's application, with a clock that runs by itself and can be put forward. */
export function startFamilyForEach(): void {
  beforeEach(async () => {
    app = await start({ touch: true });
    page = app.page;
    underWay.clear();
    page.on("request", (request) => underWay.add(request));
    page.on("requestfinished", (request) => underWay.delete(request));
    page.on("requestfailed", (request) => underWay.delete(request));
    await page.clock.install();
  });
  afterEach(() => app.close());
}

/** Puts the clock forward, but not while a request is under way, since that would time out. */
export async function leap(time: number): Promise<void> {
  await page.clock.runFor(50);
  await expect.poll(() => underWay.size, { timeout: 20_000 }).toBe(0);
  await page.clock.runFor(50);
  await page.clock.fastForward(time);
  // Alerts come a moment after they were asked for.
  await page.clock.runFor(200);
}

export const isShown = (name: string) => button(page, name).waitFor();

/** Closes the screen in front and waits until it is gone. */
export async function close(): Promise<void> {
  await button(page, "Close").click();
  await page.locator("[aria-label=Close]").first().waitFor({ state: "detached" });
}

export const requested = (request: string | RegExp, bodies: object[]) =>
  expect.poll(() => sent(app.panel, request), { timeout: 20_000 }).toMatchObject(bodies);

/** Lets every time-out pass, and sees that none has raised an alert. */
export async function expectNoAlert(): Promise<void> {
  await leap(61_000);
  expect(await page.getByRole("alertdialog").count()).toBe(0);
}

/** The application fetches the household anew, as after a change on another phone. */
export const refresh = () => app.panel.phone({ push: "update" });
