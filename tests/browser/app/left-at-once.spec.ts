/*
 * Changes the theme and closes the page at once, then reads the stored account to see that the
 * change was written in time.
 */
import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import { storedAccount } from "../support/phone";

it("keeps a change when the page is closed in the same moment", async () => {
  const app = await startApp();
  const { context, page, simulator } = app;
  await page.getByRole("button", { name: "Settings", exact: true }).click();
  await page.getByRole("button", { name: /^Mode/ }).click();
  // A dispatched event skips the waiting that a normal click does, which keeps the time before the
  // closing short.
  await page.getByRole("radio", { name: "Dark" }).dispatchEvent("click");
  await page.close();

  // A page of the same context shares its storage. It opens the panel, so the setting is read
  // without starting the application again.
  const another = await context.newPage();
  await another.goto(`${simulator.url}/panel`);
  expect(await storedAccount(another)).toContain('"selectedTheme":"dark"');
});
