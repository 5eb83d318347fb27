import type { Page } from "playwright-core";

import type { App } from "./start";

type Name = string | RegExp;

/** The button of that name which is furthest in front. */
export const button = (page: Page, name: Name) => page.getByRole("button", { name, exact: true }).last();

/** Presses these buttons, one after the other. */
export async function press(page: Page, ...names: Name[]): Promise<void> {
  for (const name of names) await button(page, name).click();
}

/** Waits until the text can be seen. */
export const told = (page: Page, text: Name) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last().waitFor();

/** Presses a button of the alert, as soon as there is one. */
export const answer = (page: Page, name: Name) =>
  page.getByRole("alertdialog").getByRole("button", { name, exact: true }).click();

/** Turns a drum until the row with this index stands in its middle. */
export async function turnDrum(page: Page, name: Name, index: number): Promise<void> {
  const drum = page.getByRole("listbox", { name, exact: true }).last();
  const rowHeight = await drum
    .getByRole("option")
    .first()
    .evaluate((row) => row.clientHeight);
  await drum.evaluate((list, top) => void (list.scrollTop = top), index * rowHeight);
  await drum.locator(`[aria-posinset="${index + 1}"][aria-selected="true"]`).waitFor();
}

/** The bodies of the requests like "POST /1/scenes" that the application has sent so far. */
export async function sent(panel: App["panel"], request: Name): Promise<unknown[]> {
  const fits = (asked: string) => (typeof request === "string" ? asked === request : request.test(asked));
  return (await panel.requests())
    .filter(({ method, path }) => fits(`${method} ${path.replace(/^\/api/, "")}`))
    .map(({ body }) => body);
}
