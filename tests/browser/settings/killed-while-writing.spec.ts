import type { BrowserContext, Page } from "playwright-core";
import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import { storedAccount } from "../support/phone";
import type { App } from "../support/start";

let app: App;

/** Holds the page for good inside its next write to a table, with the write neither done nor given up. */
const hangInWrite = (table: string) => {
  const put = Reflect.get(IDBObjectStore.prototype, "put");
  IDBObjectStore.prototype.put = function (...record) {
    const request = put.apply(this, record);
    if (this.name !== table) return request;
    console.log("writing");
    for (;;);
  };
};

/** The process is killed without warning, as a phone's system does it. */
async function killPages(context: BrowserContext) {
  const session = await context.browser()?.newBrowserCDPSession();
  const { processInfo = [] } = (await session?.send("SystemInfo.getProcessInfo")) ?? {};
  for (const { type, id } of processInfo) if (type === "renderer") process.kill(id, "SIGKILL");
}

/** Kills the page in the write that `act` leads to, and starts the application again. */
async function killWhileWriting(act: () => Promise<unknown>): Promise<Page> {
  const { context, page: killed, simulator } = app;
  const writing = killed.waitForEvent("console", (message) => message.text() === "writing");
  // The action never finishes, because its page is killed.
  act().catch(() => {});
  await writing;
  const crashed = killed.waitForEvent("crash");
  await killPages(context);
  await crashed;
  const page = await context.newPage();
  await page.goto(simulator.url);
  return page;
}

it.each(["secure", "storage"])(
  "killed in its first write to %s, it starts signed in or out",
  async (table) => {
    app = await startApp({ signedOut: true });
    const { household, page } = app;
    await page.addInitScript(hangInWrite, table);
    const restarted = await killWhileWriting(() => page.goto(household.link));
    const home = restarted.getByText("Ceiling light");
    await home.or(restarted.getByRole("button", { name: "Create Account" })).waitFor();
  },
);

it("killed while it writes a change, it starts with what was stored before", async () => {
  app = await startApp();
  const { page } = app;
  await page.getByRole("button", { name: "Settings", exact: true }).click();
  await page.getByRole("button", { name: /^Mode/ }).click();
  await page.getByRole("radio", { name: "Dark" }).click();
  await expect.poll(() => storedAccount(page)).toContain('"selectedTheme":"dark"');
  await page.evaluate(hangInWrite, "storage");

  const restarted = await killWhileWriting(() => page.getByRole("radio", { name: "Light" }).click());
  await restarted.getByText("Ceiling light").waitFor();
  await restarted.getByRole("button", { name: "Settings", exact: true }).click();
  await restarted.getByRole("button", { name: /^Mode.*Dark/ }).waitFor();
});
