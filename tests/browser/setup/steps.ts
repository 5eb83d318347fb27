import type { Locator, Page } from "playwright-core";
import { expect, onTestFinished } from "vitest";

import { type App, start } from "../support/start";
import { press, told } from "../support/steps";

export const PASSWORD = "correct horse battery staple";

export const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true }).last();

/** Runs the page's clock until this can be seen. Small steps leave the hub time to answer in between. */
export async function hurryTo(awaited: Locator, step = 500): Promise<void> {
  const isThere = async () => {
    await awaited.page().clock.fastForward(step);
    return awaited.isVisible();
  };
  await expect.poll(isThere, { interval: 20, timeout: 40_000, message: String(awaited) }).toBe(true);
}

/** The newcomer before the first page of the set-up, with this plugged in next to the phone. */
export async function unbox(
  plugHub: unknown,
  options: Parameters<typeof start>[0] & { query?: string } = {},
) {
  const app = await start({ world: "newcomer", ...options });
  onTestFinished(() => app.close());
  await app.panel.household({ plugHub });
  if (options.query) await app.open(`/?${options.query}`);
  await told(app.page, "Which device are you setting up?");
  await app.page.clock.install();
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
  await text(page, "Setup Completed").waitFor({ state: "detached" });
  if (name !== "Ovra E") {
    await told(page, "Let's start by registering the AC.");
    await press(page, "Close");
  }
  await page.getByRole("tab", { name: "Control" }).waitFor();
  await told(page, name);
}

/** The records of the household's hubs, as the cloud keeps them. */
export const hubsOf = async ({ simulator }: App): Promise<Record<string, string>[]> =>
  (await fetch(`${simulator.url}/panel/api/hubs`)).json();

/** Gives the check that no secret stands in anything that the application has logged, reported or put into an address. */
export function watchLeaks({ page, panel, household }: App) {
  const logged: string[] = [];
  const codes: string[] = [];
  page.on("console", (message) => logged.push(message.text()));
  page.on("response", async (reply) => {
    if (reply.url().endsWith("/1/device_codes")) codes.push((await reply.json()).device_code);
  });
  return async () => {
    const addresses = (await panel.requests()).map(({ path, query }) => [path, query]);
    const written = JSON.stringify([logged, addresses, await panel.phone()]);
    expect(codes).not.toEqual([]);
    for (const secret of [PASSWORD, household.token, ...codes]) expect(written).not.toContain(secret);
  };
}
