import type { Page } from "playwright-core";
import { afterEach } from "vitest";

import { type App, start } from "../support/start";
import { answer, button, press, told } from "../support/steps";

let running: App[] = [];

afterEach(async () => {
  await Promise.all(running.map((app) => app.close()));
  running = [];
});

/** Starts the application for one test, in a household that has been changed in these ways. */
export async function startWith(changes?: object, options?: Parameters<typeof start>[0]): Promise<App> {
  const app = await start(options);
  running.push(app);
  if (changes) {
    await app.panel.household(changes);
    const fetched = app.page.waitForResponse(/\/1\/homes\/[^/]+\/energy$/);
    await app.page.reload();
    await fetched;
  }
  return app;
}

export const openTab = (page: Page, name: string) =>
  page.getByRole("tab", { name, exact: true }).last().click();

export const choose = (page: Page, name: string) =>
  page.getByRole("radio", { name, exact: true }).last().click();

export const toggle = (page: Page, name: string) => page.getByRole("switch", { name, exact: true }).last();

/** Waits until the switch stands so. */
export const stands = (page: Page, name: string, checked: boolean) =>
  toggle(page, name).and(page.getByRole("switch", { checked })).waitFor();

export const gone = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).first().waitFor({ state: "detached" });

/** Presses a button that closes its screen, and waits until that screen has slid away. */
export async function leaveBy(page: Page, name: string): Promise<void> {
  const pressed = await button(page, name).elementHandle();
  await button(page, name).click();
  await page.waitForFunction((element) => !element?.isConnected, pressed);
}

/** Lets the cloud refuse the request that `act` causes, and confirms the alert. */
export async function refused({ page, panel }: App, request: string, act: () => Promise<unknown>) {
  const [method = "", path = ""] = request.split(" ");
  await panel.fault({ method, path, status: 400, body: { code: 1, message: "Not now" } });
  await act();
  await told(page, "Not now");
  await answer(page, "OK");
}

/** The first Save is refused, which must keep the editor with its changes; the second one closes it. */
export async function saveAtSecondTry(app: App, request: string): Promise<void> {
  await refused(app, request, () => press(app.page, "Save"));
  await leaveBy(app.page, "Save");
}

/** What the cloud answers now. */
export async function stored<Answer>({ simulator, household }: App, path: string): Promise<Answer> {
  const headers = { authorization: `Bearer ${household.token}` };
  return (await fetch(`${simulator.url}/api${path}`, { headers })).json() as Promise<Answer>;
}
