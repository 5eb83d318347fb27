import type { Page } from "playwright-core";
import { beforeEach, expect } from "vitest";

import { leap } from "../support/clock";
import { startApp } from "../support/journey";
import type { App } from "../support/start";
import { button, onTabs, sent } from "../support/steps";

export let app: App;
export let page: Page;

/** Each test gets the family's application, with a clock that runs by itself and can be put forward. */
export function startFamilyForEach(): void {
  beforeEach(async () => {
    app = await startApp({ touch: true, clock: true });
    page = app.page;
  });
}

/** Closes the screen in front and waits until it is gone. */
export async function close(): Promise<void> {
  await button(page, "Close").click();
  await onTabs(page);
}

export const requested = (request: string | RegExp, bodies: object[]) =>
  expect.poll(() => sent(app.panel, request)).toMatchObject(bodies);

/** Lets every time-out pass, and sees that none has raised an alert. One long leap would count as a sleep. */
export async function expectNoAlert(): Promise<void> {
  for (let time = 0; time <= 60_000; time += 5000) await leap(page, 5000);
  expect(await page.getByRole("alertdialog").count()).toBe(0);
}

/** The application fetches the household anew, as after a change on another phone. */
export const refresh = () => app.panel.phone({ push: "update" });
