/*
 * Logs one account out while two of its answers are held back, then logs a second one in on the
 * same phone and checks that nothing of the first is left in storage or on screen. The refusal of
 * the push service is arranged before the logout and lifted before the next login. The number of
 * `deleteToken` calls shows when each attempt to drop the token has been made.
 */
import { expect, it } from "vitest";

import { askForLogin } from "../support/flows";
import { startApp } from "../support/journey";
import { asked, comeBack, openLink, setPhone, storedAccount } from "../support/phone";
import type { App } from "../support/start";
import { button, press } from "../support/steps";
import { holdAnswer } from "../support/traffic";

let app: App;

it("leaves nothing of the old account behind when somebody else logs in", async () => {
  app = await startApp();
  const { page, panel } = app;
  await page.getByText("Ceiling light").waitFor();
  await expect.poll(() => storedAccount(page)).toContain("Haruka");
  const countDeletedTokens = async () => (await asked(page, "deleteToken")).length;
  const before = await countDeletedTokens();
  // These answers are still on their way when the user leaves.
  const releases = [
    await holdAnswer(page, "**/api/3/dashboard?*"),
    await holdAnswer(page, "**/api/1/settings"),
  ];
  await comeBack(page);
  await press(app.page, "Settings");
  await press(app.page, /^Haruka/);
  // Without a network the push token stays, and Kenji would get Haruka's messages.
  await setPhone(page, { refusals: ["push"] });
  await press(app.page, "Logout");
  await button(page, "Login").waitFor();
  // Released only once the login button shows, so that both answers arrive after the logout.
  for (const release of releases) release();
  // A refused attempt counts as well: the logout makes it `before + 1`, and the repetition further
  // down `before + 2`.
  await expect.poll(countDeletedTokens).toBe(before + 1);

  await setPhone(page, { refusals: [] });
  const link = await askForLogin(page, panel, "kenji@example.com");
  await comeBack(page);
  await expect.poll(countDeletedTokens).toBe(before + 2);
  expect(await storedAccount(page)).not.toContain("Haruka");
  await openLink(page, link);

  await page.getByRole("tab", { name: "Control" }).waitFor();
  await press(app.page, "Settings");
  await page.getByRole("button", { name: /^Kenji/ }).waitFor();
  await page.getByText("Guest / 3 members").waitFor();
  await expect.poll(() => page.getByText("Haruka").count()).toBe(0);
  await expect.poll(() => page.getByText("Cabin").count()).toBe(0);
});
