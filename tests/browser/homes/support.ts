import type { BrowserContextOptions, Page } from "playwright-core";

import type { App } from "../support/start";
import { button, press } from "../support/steps";

/** Opens the settings of a home from the tabs. */
export async function openHome(page: Page, name: string): Promise<void> {
  await press(page, "Settings", new RegExp(`^${name} (Owner|Guest) /`));
  await button(page, "Save").waitFor();
}

export const openHub = (page: Page, name: string) => press(page, new RegExp(`^${name}( Status.*| 1)?$`));

/** Waits until the screen in front is the one with this title. */
export const standsOn = (page: Page, title: string) =>
  page.getByRole("heading", { name: title, exact: true }).last().waitFor();

/** What the application has asked of one of the phone's facilities. */
export async function asked({ panel }: App, name: string): Promise<unknown[]> {
  const records: { name: string; data: unknown }[] = await panel.phone();
  return records.filter((record) => record.name === name).map(({ data }) => data);
}

/** Another person's phone, on which nobody is signed in. */
export async function anotherPhone({ context, page }: App, options?: BrowserContextOptions): Promise<Page> {
  const own = await context
    .browser()!
    .newContext({ viewport: page.viewportSize(), locale: "en-US", ...options });
  context.once("close", () => void own.close());
  return own.newPage();
}

/** Asks the cloud directly, as the household's user. */
export const askCloud = ({ simulator, household }: App, path: string, form?: Record<string, string>) =>
  fetch(`${simulator.url}/api${path}`, {
    method: form ? "POST" : "GET",
    headers: { authorization: `Bearer ${household.token}` },
    body: form && new URLSearchParams(form),
  });
