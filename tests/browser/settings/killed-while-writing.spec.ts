import type { BrowserContext } from "playwright-core";
import { afterEach, expect, it } from "vitest";

import { start } from "../support/start";

let app: Awaited<ReturnType<typeof start>>;
afterEach(() => app.close());

/** Holds the page for good inside its nth write to a table, with the write neither done nor given up. */
const hangInWrite = ({ table, nth }: { table: string; nth: number }) => {
  const put = Reflect.get(IDBObjectStore.prototype, "put");
  let seen = 0;
  IDBObjectStore.prototype.put = function (...record) {
    const request = put.apply(this, record);
    if (this.name === table && (seen += 1) === nth) {
      console.log("writing");
      for (;;);
    }
    return request;
  };
};

/** As a phone's system does it: the process is gone and never hears of it. */
async function killPages(context: BrowserContext) {
  const session = await context.browser()?.newBrowserCDPSession();
  const { processInfo = [] } = (await session?.send("SystemInfo.getProcessInfo")) ?? {};
  for (const { type, id } of processInfo) if (type === "renderer") process.kill(id, "SIGKILL");
}

it.each([
  { table: "secure", nth: 1, isSignedIn: false },
  { table: "storage", nth: 1, isSignedIn: true },
  { table: "storage", nth: 3, isSignedIn: true },
])("starts from a whole state after a kill in write $nth to $table", async ({ table, nth, isSignedIn }) => {
  app = await start({ signedOut: true });
  const { context, household, page: killed, simulator } = app;
  await killed.addInitScript(hangInWrite, { table, nth });
  const writing = killed.waitForEvent("console", (message) => message.text() === "writing");
  killed.goto(household.link).catch(() => {});
  await writing;
  const crashed = killed.waitForEvent("crash");
  await killPages(context);
  await crashed;

  const page = await context.newPage();
  const complaints: string[] = [];
  page.on("console", (message) => {
    if (message.type() === "error") complaints.push(message.text());
  });
  await page.goto(simulator.url);
  if (isSignedIn) await page.getByText("Ceiling light").waitFor();
  else await page.getByRole("button", { name: "Login" }).waitFor();
  expect(complaints.filter((text) => text.includes("can't be used"))).toEqual([]);
});
