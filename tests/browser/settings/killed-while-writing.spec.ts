import { afterEach, expect, it } from "vitest";

import { start } from "../support/start";

let app: Awaited<ReturnType<typeof start>>;
afterEach(() => app.close());

/** Stops the page for good inside its nth write to a table, with the write neither done nor given up. */
const hangInWrite = ({ table, nth }: { table: string; nth: number }) => {
  const { put } = IDBObjectStore.prototype;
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

it.each([
  { table: "secure", nth: 1 },
  { table: "storage", nth: 1 },
  { table: "storage", nth: 2 },
  { table: "storage", nth: 3 },
])("starts from a whole state after a kill in write $nth to $table", async ({ table, nth }) => {
  app = await start({ signedOut: true });
  const { context, household, page: killed, simulator } = app;
  await killed.addInitScript(hangInWrite, { table, nth });
  const writing = killed.waitForEvent("console", (message) => message.text() === "writing");
  const crashed = killed.waitForEvent("crash");
  killed.goto(household.link).catch(() => {});
  await writing;
  const session = await context.newCDPSession(killed);
  session.send("Page.crash").catch(() => {});
  await crashed;

  const page = await context.newPage();
  const errors: string[] = [];
  page.on("console", (message) => {
    if (message.type() === "error") errors.push(message.text());
  });
  await page.goto(simulator.url);
  const signedIn = page.getByRole("tab", { name: "Control" });
  const signedOut = page.getByRole("button", { name: "Login" });
  await signedIn.or(signedOut).waitFor();
  if (await signedIn.isVisible()) await page.getByText("Ceiling light").waitFor();
  expect(errors.filter((text) => text.includes("can't be used"))).toEqual([]);
});
