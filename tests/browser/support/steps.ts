import type { Locator, Page } from "playwright-core";

import type { App } from "./start";

export type Name = string | RegExp;

/** Of several buttons with this name, the last belongs to the screen in front. */
export const button = (page: Page, name: Name) => page.getByRole("button", { name, exact: true }).last();

/**
 * A sheet that has not begun to slide in passes for one at rest, and a click on it is lost when it starts.
 * The hover ends only once the target is in the window, so the click then sees the slide and waits for its end.
 */
async function clickAtRest(target: Locator): Promise<void> {
  await target.hover();
  await target.click();
}

/** Presses these buttons, one after the other. */
export async function press(page: Page, ...names: Name[]): Promise<void> {
  for (const name of names) await clickAtRest(button(page, name));
}

/** Presses a button of the alert, as soon as there is one. */
export const answer = (page: Page, name: Name) =>
  page.getByRole("alertdialog").getByRole("button", { name, exact: true }).click();

/** The text that can be seen and is furthest in front. */
export const text = (page: Page, words: Name) =>
  page.getByText(words, { exact: true }).filter({ visible: true }).last();

/** Waits until the text can be seen. */
export const told = (page: Page, words: Name) => text(page, words).waitFor();

/** Waits for a text that stands only for a moment, by looking at every frame. Call it before what brings the text. */
export const glimpsed = (page: Page, words: RegExp) =>
  page.waitForFunction((pattern) => pattern.test(document.body?.innerText ?? ""), words);

/** Waits until the text has left the page, as a title does when its screen has slid away. */
export const gone = (page: Page, words: Name) =>
  page.getByText(words, { exact: true }).first().waitFor({ state: "detached" });

/** Waits until the screen in front has this title or heading. */
export const standsOn = (page: Page, title: string) =>
  page.getByRole("heading", { name: title, exact: true }).last().waitFor();

/** Waits until every screen over the tabs has slid away. */
export const onTabs = (page: Page) =>
  page
    .getByRole("button", { name: /^(Close|Back)$/, includeHidden: true })
    .first()
    .waitFor({ state: "detached" });

/** Presses a button that closes its screen, and waits until that screen has slid away. */
export async function leaveBy(page: Page, name: string): Promise<void> {
  const pressed = await button(page, name).elementHandle();
  await clickAtRest(button(page, name));
  await page.waitForFunction((element) => !element?.isConnected, pressed);
}

/** Presses a button of the sheet in front. */
export const pickInSheet = (page: Page, name: string) =>
  clickAtRest(page.getByRole("dialog").getByRole("button", { name, exact: true }));

export const openTab = (page: Page, name: string) =>
  clickAtRest(page.getByRole("tab", { name, exact: true }).last());

export const choose = (page: Page, name: string) =>
  clickAtRest(page.getByRole("radio", { name, exact: true }).last());

export const tick = (page: Page, name: string) =>
  clickAtRest(page.getByRole("checkbox", { name, exact: true }).last());

export const field = (page: Page, name: string) => page.getByRole("textbox", { name, exact: true }).last();

export const toggle = (page: Page, name: string) => page.getByRole("switch", { name, exact: true }).last();

/** Waits until the switch stands so. */
export const stands = (page: Page, name: string, checked: boolean) =>
  toggle(page, name).and(page.getByRole("switch", { checked })).waitFor();

/** Waits for the alert with these words, and presses one of its buttons. */
export async function alerted(page: Page, words: Name, choice = "OK"): Promise<void> {
  await page.getByRole("alertdialog").getByText(words, { exact: true }).waitFor();
  await answer(page, choice);
}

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

/** Flicks a drum, which goes on turning without the finger and passes each row up to the one with this index. */
export async function flickDrum(page: Page, name: Name, index: number): Promise<void> {
  const drum = page.getByRole("listbox", { name, exact: true }).last();
  await drum.evaluate(async (list, last) => {
    const rowHeight = list.querySelector("[role=option]")!.clientHeight;
    const row = () => Math.round(list.scrollTop / rowHeight);
    const touch = new Touch({ identifier: 0, target: list });
    const send = (type: string, touches: Touch[]) =>
      list.dispatchEvent(new TouchEvent(type, { bubbles: true, touches, changedTouches: [touch] }));
    send("touchstart", [touch]);
    send("touchend", []);
    while (row() !== last) {
      list.scrollTop = (row() + Math.sign(last - row())) * rowHeight;
      await new Promise((passed) => setTimeout(passed, 30));
    }
  }, index);
}

/** Lists the bodies of the requests sent so far that match a pattern like "POST /1/scenes". */
export async function sent(panel: App["panel"], request: Name): Promise<unknown[]> {
  const fits = (asked: string) => (typeof request === "string" ? asked === request : request.test(asked));
  return (await panel.requests())
    .filter(({ method, path }) => fits(`${method} ${path.replace(/^\/api/, "")}`))
    .map(({ body }) => body);
}
