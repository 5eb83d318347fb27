import type { Page } from "playwright-core";

import { startWith } from "../support/journey";
import type { App, Options } from "../support/start";
import { button, gone, openTab, sent, told } from "../support/steps";

interface SentAutomation {
  id?: string;
  name: string;
  is_active: boolean;
  triggers: { id?: string; type: string; trigger: Record<string, unknown> }[];
  actions: { id: string; type: string; action: Record<string, unknown> }[];
  [member: string]: unknown;
}

export async function openAutomations(page: Page) {
  await openTab(page, "Automation");
  await told(page, "APPLIANCES");
}

/** Starts the application on its Automations tab, in a household that the panel has changed in these ways. */
export async function startOnTab(options?: Options, changes?: object) {
  const app = await startWith(changes, options);
  await openAutomations(app.page);
  return app;
}

export const created = async ({ panel }: App) => (await sent(panel, "POST /1/rules")) as SentAutomation[];

export const updated = async ({ panel }: App) =>
  (await sent(panel, /^POST \/1\/rules\/[^/]+\/update$/)) as SentAutomation[];

/** Presses a button of the header, and waits until the screen of that title has gone. */
export async function leave(app: App, title: string, by = "Save") {
  await button(app.page, by).click();
  await gone(app.page, title);
}

export const TRIGGER_EDITOR = "When to Control Appliance";

/** A button pusher needs no editor, so its action is the quickest to add. */
export async function addCoffee(app: App) {
  await button(app.page, "Add action").click();
  await told(app.page, "Select appliance/scene");
  await leave(app, "Select appliance/scene", "Coffee machine");
}
