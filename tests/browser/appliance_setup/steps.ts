import { expect } from "vitest";

import { refuseNext } from "../support/cloud";
import { openControl, turnLock } from "../support/flows";
import { startApp } from "../support/journey";
import type { App, Options } from "../support/start";
import { alerted, type Name, onTabs, press, sent, told } from "../support/steps";

/** Starts the family's application on a phone, with the steps that all flows of adding an appliance share. */
export async function startAdding(options: Options = {}, prepare?: (app: App) => Promise<unknown>) {
  const app = await startApp({ touch: true, ...options }, prepare);
  const { page, panel } = app;
  const role = (kind: "checkbox" | "radio" | "switch" | "textbox", name: Name) =>
    page.getByRole(kind, { name, exact: true }).last();

  return {
    ...app,
    role,
    press: (...names: Name[]) => press(page, ...names),
    told: (text: Name) => told(page, text),
    closed: () => onTabs(page),
    sent: (request: Name) => sent(panel, request),
    async addAppliance(...names: Name[]) {
      await press(page, "Add", "Add new appliance");
      // Until the categories are there, a tile of the same name would be pressed.
      await told(page, "ADVANCED SKILLS");
      await press(page, ...names);
    },
    name: (text: string) => role("textbox", "Name").fill(text),
    alerted: (words: Name, choice?: string) => alerted(page, words, choice),
    refuseNext: (request: string) => refuseNext(panel, request),

    /** The detection screen drops what is captured before it is in front, so this waits for it. */
    async pressRemote(remoteKey: { hub?: string; length?: number } = {}) {
      await told(page, "Waiting for a signal...");
      await panel.household({ remoteKey });
    },

    /** Opens a tile, presses a button of its control screen, and sees the cloud accept the command. */
    async operate(tile: string, control: Name, request: RegExp) {
      await this.closed();
      await openControl(page, new RegExp(`^${tile}`));
      await press(page, control);
      const accepted = async () =>
        (await panel.requests()).some(({ path, status }) => request.test(path) && status === 200);
      await expect.poll(accepted).toBe(true);
    },

    async unlock(tile: string, request: RegExp) {
      await this.closed();
      await press(page, new RegExp(`^${tile}`));
      await told(page, "Locked");
      await turnLock(app, "unlock", request);
      await told(page, "Unlocked");
    },

    async closeControl() {
      await page.getByRole("button", { name: "Close", exact: true }).first().click();
      await this.closed();
    },
  };
}

export type Adding = Awaited<ReturnType<typeof startAdding>>;
