import type { Page } from "playwright-core";
import { expect } from "vitest";

import { hurryTo } from "../support/clock";
import { startApp } from "../support/journey";
import { recorded } from "../support/phone";
import type { App, Options } from "../support/start";
import { gone, press, text, told } from "../support/steps";

export const PASSWORD = "correct horse battery staple";

/** Starts the newcomer at the first page of the set-up, with the given hub plugged in next to the phone. */
export async function unbox(plugHub: unknown, options: Options & { query?: string } = {}) {
  const app = await startApp({ world: "newcomer", clock: true, ...options });
  await app.panel.household({ plugHub });
  if (options.query) await app.open(`/?${options.query}`);
  await told(app.page, "Which device are you setting up?");
  return app;
}

export async function chooseModel(page: Page, model: string) {
  await press(page, model.includes("Ovra E") ? "Tavelo Ovra E Series" : "Tavelo Ovra Series", "Next", model);
}

export async function findHub(page: Page) {
  await press(page, "Next");
  await hurryTo(text(page, "Device found"));
}

export async function sendPassword(page: Page, password = PASSWORD) {
  await page.getByPlaceholder("Password").last().fill(password);
  await press(page, "Next");
}

/** Ends at the card of the hub with this name. A hub that can control an air conditioner offers its guide first. */
export async function finish({ page }: App, name: string) {
  await hurryTo(text(page, "Congratulations!"));
  await press(page, "Save and finish Setup");
  await gone(page, "Setup Completed");
  if (name !== "Ovra E") {
    await told(page, "Let's start by registering the AC.");
    await press(page, "Close");
  }
  await page.getByRole("tab", { name: "Control" }).waitFor();
  await told(page, name);
}

/** The returned check fails if the application has logged or reported a secret, or put one into an address. */
export function watchLeaks({ page, panel, household }: App) {
  const logged: string[] = [];
  const codes: string[] = [];
  page.on("console", (message) => logged.push(message.text()));
  page.on("response", async (reply) => {
    if (reply.url().endsWith("/1/device_codes")) codes.push((await reply.json()).device_code);
  });
  return async () => {
    const addresses = (await panel.requests()).map(({ path, query }) => [path, query]);
    const written = JSON.stringify([logged, addresses, await recorded(page)]);
    expect(codes).not.toEqual([]);
    for (const secret of [PASSWORD, household.token, ...codes]) expect(written).not.toContain(secret);
  };
}
