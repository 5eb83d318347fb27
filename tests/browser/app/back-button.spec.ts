import { afterEach, beforeEach, expect, test } from "vitest";

import { start } from "../support/start";

let app: Awaited<ReturnType<typeof start>>;

beforeEach(async () => {
  app = await start({ os: "ios" });
});
afterEach(() => app.close());

const press = (name: string | RegExp) => app.page.getByRole("button", { name, exact: true }).last().click();
const title = (name: string) => app.page.getByRole("heading", { name, level: 1 });
const controlTab = () => app.page.getByRole("tab", { name: "Control" });

test("the browser's Back button closes what is in front, and leaves the application last", async () => {
  const { page } = app;
  await press("Settings");
  await press(/^Mode/);
  await title("Appearance").waitFor();
  await press("Back");
  await press(/^Haruka/);
  await press("Delete Account");
  const dialog = page.getByRole("alertdialog");
  await dialog.waitFor();

  await page.goBack();
  await dialog.waitFor({ state: "detached" });
  await title("Account").waitFor();
  await page.goBack();
  await title("Account").waitFor({ state: "detached" });
  await title("Settings").waitFor();
  await page.goBack();
  await controlTab().waitFor();
  await page.goBack();
  expect(page.url()).not.toContain(app.simulator.url);
});
