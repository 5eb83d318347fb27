import type { Page } from "playwright-core";

import { button, openTab } from "../support/steps";

export const HUB = "hub-9w225020001187";
export const DASHBOARD = `/1/devices/${HUB}/electricity/dashboard`;

export const shown = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true }).last();

/** The text comes without its spaces and line breaks. */
export const textOf = async (page: Page, testId: string) =>
  ((await shown(page, testId).textContent()) ?? "").replace(/\s/g, "");

export const stepBack = (page: Page) => button(page, "Previous");

export async function openGraph(page: Page, hub = /^Utility room/): Promise<void> {
  await openTab(page, "Energy");
  await button(page, hub).click();
  await shown(page, "energy-series").waitFor({ state: "attached" });
}

/** Drags over a part of the screen, between two distances from its left edge. */
export async function swipe(page: Page, testId: string, from: number, to: number): Promise<void> {
  const part = shown(page, testId);
  const box = await part.boundingBox();
  // The hover waits until the screen has stopped sliding and nothing covers it.
  await part.hover({ position: { x: from, y: (box?.height ?? 0) / 2 } });
  const { x = 0, y = 0, height = 0 } = (await part.boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(x + to, y + height / 2, { steps: 4 });
  await page.mouse.up();
}

/** Reads today's date from the phone's clock. The month counts from 0. */
export const todayOf = (page: Page) =>
  page.evaluate(() => {
    const now = new Date();
    return { year: now.getFullYear(), month: now.getMonth(), day: now.getDate() };
  });

/** Formats a date. A day or month that is out of range rolls over into the next. */
export const worded = (year: number, month: number, day: number, options: Intl.DateTimeFormatOptions) =>
  new Date(Date.UTC(year, month, day)).toLocaleDateString("en-US", { ...options, timeZone: "UTC" });
