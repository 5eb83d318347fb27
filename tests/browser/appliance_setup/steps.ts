import { expect, onTestFinished } from "vitest";

import { type App, start } from "../support/start";
import { answer, button, press, sent, told } from "../support/steps";

type Name = string | RegExp;

/** The family's application on a phone, with the steps that all flows of adding an appliance share. */
export async function startAdding(
  options: Parameters<typeof start>[0] = {},
  prepare?: (app: App) => Promise<unknown>,
) {
  const app = await start({ touch: true, ...options });
  onTestFinished(() => app.close());
  const { page, panel } = app;
  if (prepare) {
    await prepare(app);
    await page.reload();
  }
  const role = (kind: "checkbox" | "radio" | "switch" | "textbox", name: Name) =>
    page.getByRole(kind, { name, exact: true }).last();

  return {
    ...app,
    role,
    press: (...names: Name[]) => press(page, ...names),
    told: (text: Name) => told(page, text),
    sent: (request: Name) => sent(panel, request),
    async addAppliance(...names: Name[]) {
      await press(page, "Add", "Add new appliance");
      // Until the categories are there, a tile of the same name would be pressed.
      await told(page, "ADVANCED SKILLS");
      await press(page, ...names);
    },
    name: (text: string) => role("textbox", "Name").fill(text),

    /** Waits for the alert with these words, and presses one of its buttons. */
    async alerted(text: Name, choice = "OK") {
      await page.getByRole("alertdialog").getByText(text, { exact: true }).waitFor();
      await answer(page, choice);
    },

    refuseNext: (method: string, path: string) =>
      panel.fault({ method, path, status: 400, body: { code: 1, message: "Not now" } }),

    /** The detection screen drops what is captured before it is in front, so this waits for it. */
    async pressRemote(remoteKey: { hub?: string; length?: number } = {}) {
      await told(page, "Waiting for a signal...");
      await panel.household({ remoteKey });
    },

    /** Waits until every sheet has closed. */
    closed: () =>
      page.locator("[aria-label=Close], [aria-label=Back]").first().waitFor({ state: "detached" }),

    /** Opens a tile, presses a button of its control screen, and sees the cloud accept the command. */
    async operate(tile: string, control: Name, request: RegExp) {
      await this.closed();
      await press(page, new RegExp(`^${tile}`));
      await button(page, "Close").waitFor();
      await press(page, control);
      const accepted = async () =>
        (await panel.requests()).some(({ path, status }) => request.test(path) && status === 200);
      await expect.poll(accepted, { timeout: 20_000 }).toBe(true);
    },

    /** A lock takes no tap before its animation has ended, so this taps until a command has left. */
    async unlock(tile: string, request: RegExp) {
      await this.closed();
      await press(page, new RegExp(`^${tile}`));
      await told(page, "Locked");
      const before = (await sent(panel, request)).length;
      const tap = async () => {
        if ((await sent(panel, request)).length > before) return true;
        await button(page, "unlock")
          .click({ timeout: 1000 })
          .catch(() => {});
        return false;
      };
      await expect.poll(tap, { interval: 500, timeout: 20_000 }).toBe(true);
      await told(page, "Unlocked");
    },

    async closeControl() {
      await page.getByRole("button", { name: "Close", exact: true }).first().click();
      await this.closed();
    },
  };
}

export type Adding = Awaited<ReturnType<typeof startAdding>>;
