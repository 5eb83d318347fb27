import { afterEach } from "vitest";

import { type App, start } from "../support/start";
import { button, sent, told } from "../support/steps";

interface SentAutomation {
  id?: string;
  name: string;
  is_active: boolean;
  triggers: { id?: string; type: string; trigger: Record<string, unknown> }[];
  actions: { id: string; type: string; action: Record<string, unknown> }[];
  [member: string]: unknown;
}

let running: App[] = [];

afterEach(async () => {
  await Promise.all(running.map((app) => app.close()));
  running = [];
});

/** Starts the application for one test and shows its Automations tab, after `prepare` has had its way. */
export async function startOnTab(
  options?: Parameters<typeof start>[0],
  prepare?: (app: App) => Promise<unknown>,
) {
  const app = await start(options);
  running.push(app);
  await prepare?.(app);
  await app.page.getByRole("tab", { name: "Automation" }).click();
  await told(app.page, "APPLIANCES");
  return app;
}

export const created = async ({ panel }: App) => (await sent(panel, "POST /1/rules")) as SentAutomation[];

export const updated = async ({ panel }: App) =>
  (await sent(panel, /^POST \/1\/rules\/[^/]+\/update$/)) as SentAutomation[];

export const choose = ({ page }: App, name: string) =>
  page.getByRole("radio", { name, exact: true }).last().click();

export const toggle = ({ page }: App, name: string) => page.getByRole("switch", { name, exact: true }).last();

export const nameField = ({ page }: App) => page.getByRole("textbox", { name: "Name" });

/** Waits until the screen of that title has slid away. */
export const closed = ({ page }: App, title: string) =>
  page.getByText(title, { exact: true }).waitFor({ state: "detached" });

/** Presses a button of the header, and waits until the screen of that title has gone. */
export async function leave(app: App, title: string, by = "Save") {
  await button(app.page, by).click();
  await closed(app, title);
}

export const TRIGGER_EDITOR = "When to Control Appliance";

/** The quickest action to add: a button pusher needs no editor. */
export async function addCoffee(app: App) {
  await button(app.page, "Add action").click();
  await told(app.page, "Select appliance/scene");
  await leave(app, "Select appliance/scene", "Coffee machine");
}

/** Sets the phone's situation in the page itself, so that it holds when this resolves. */
export const setPhone = ({ page }: App, name: string, value: unknown) =>
  page.evaluate(([what, to]) => globalThis.__phone?.set(what as never, to as never), [name, value]);

/** What the application has asked of one of the phone's facilities. */
export const asked = ({ page }: App, facility: string) =>
  page.evaluate(
    (wanted) => globalThis.__phone?.records.filter((record) => record.facility === wanted) ?? [],
    facility,
  );
