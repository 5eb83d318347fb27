import { afterEach, beforeEach, expect, test } from "vitest";

import { start } from "../support/start";
import { press } from "../support/steps";

let app: Awaited<ReturnType<typeof start>>;

beforeEach(async () => {
  app = await start({ os: "ios" });
});
afterEach(() => app.close());

const title = (name: string) => app.page.getByRole("heading", { name, level: 1 });
const controlTab = () => app.page.getByRole("tab", { name: "Control" });

test("the browser's Back button closes what is in front, and leaves the application last", async () => {
  const { page } = app;
  await press(app.page, "Settings");
  await press(app.page, /^Mode/);
  await title("Appearance").waitFor();
  await press(app.page, "Back");
  await press(app.page, /^Haruka/);
  await press(app.page, "Delete Account");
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
