import type { Page } from "playwright-core";

import type { App } from "../support/start";
import { button } from "../support/steps";

export const HUB = "hub-9w225020001187";
export const DASHBOARD = `/1/devices/${HUB}/electricity/dashboard`;

export const shown = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true }).last();

/** The text of a part of the screen, without its spaces and line breaks. */
export const textOf = async (page: Page, testId: string) =>
  ((await shown(page, testId).textContent()) ?? "").replace(/\s/g, "");

export const openTab = (page: Page) => page.getByRole("tab", { name: "Energy" }).click();

export async function openGraph(page: Page, hub = /^Utility room/): Promise<void> {
  await openTab(page);
  await button(page, hub).click();
  await shown(page, "energy-series").waitFor({ state: "attached" });
}

export const stepButton = (page: Page, name: "Back" | "Next") =>
  shown(page, "energy-stepper").getByRole("button", { name, exact: true });

/** The back button of the header in front, which shares its name with that of the date. */
export const goBack = (page: Page) =>
  page
    .getByRole("button", { name: "Back", exact: true })
    .and(page.locator(":not([data-testid=energy-stepper] *)"))
    .last()
    .click();

/** Drags over a part of the screen, between two distances from its left edge. */
export async function drag(page: Page, testId: string, from: number, to: number): Promise<void> {
  const part = shown(page, testId);
  const box = await part.boundingBox();
  // The hover waits until the screen has stopped sliding and nothing covers it.
  await part.hover({ position: { x: from, y: (box?.height ?? 0) / 2 } });
  const { x = 0, y = 0, height = 0 } = (await part.boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(x + to, y + height / 2, { steps: 4 });
  await page.mouse.up();
}

/** Asks the cloud itself, as the household's owner. */
export async function ask({ simulator, household }: App, path: string) {
  const reply = await fetch(`${simulator.url}/api${path}`, {
    headers: { authorization: `Bearer ${household.token}` },
  });
  return reply.json();
}

/** Today on the phone's calendar; the month counts from 0. */
export const todayOf = (page: Page) =>
  page.evaluate(() => {
    const now = new Date();
    return { year: now.getFullYear(), month: now.getMonth(), day: now.getDate() };
  });

/** Words a day of the calendar; a day or month out of range counts on into the next. */
export const worded = (year: number, month: number, day: number, options: Intl.DateTimeFormatOptions) =>
  new Date(Date.UTC(year, month, day)).toLocaleDateString("en-US", { ...options, timeZone: "UTC" });
