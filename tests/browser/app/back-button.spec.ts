import { beforeEach, expect, test } from "vitest";

import { startApp } from "../support/journey";
import type { App } from "../support/start";
import { press } from "../support/steps";

let app: App;

beforeEach(async () => {
  app = await startApp({ os: "ios" });
});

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
  await expect.poll(() => page.url()).not.toContain(app.simulator.url);
});
