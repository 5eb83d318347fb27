/*
 * Changes the theme by hand and through the phone's colour scheme, and judges the result by the
 * colour behind a screen's title.
 */
import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import { storedAccount } from "../support/phone";
import type { App } from "../support/start";
import { choose } from "../support/steps";

let app: App;

/**
 * Takes a red part from 0 to 59 as dark: `rgb(18, 18, 18)` matches, `rgb(60, 60, 60)` and
 * `rgb(255, 255, 255)` do not.
 */
const DARK = /rgb\((\d|[1-5]\d), /;

/** Reads the colour behind the title of the screen in front. */
const headerColor = (title: string) =>
  app.page
    .getByText(title, { exact: true })
    .last()
    .evaluate((element) => {
      for (let view: Element | null = element; view; view = view.parentElement) {
        const { backgroundColor } = getComputedStyle(view);
        // A transparent view computes to `rgba(0, 0, 0, 0)` and is passed over in favour of its
        // parent.
        if (!backgroundColor.endsWith(", 0)")) return backgroundColor;
      }
      return "";
    });

async function openAppearance() {
  await app.page.getByRole("button", { name: "Settings", exact: true }).first().click();
  await app.page.getByRole("button", { name: /^Mode/ }).click();
  await app.page.getByText("MODE", { exact: true }).waitFor();
}

it("changes every screen at once, keeps the choice and follows the phone when asked to", async () => {
  app = await startApp({ context: { colorScheme: "light" } });
  const { page } = app;
  await openAppearance();
  expect(await headerColor("Appearance")).not.toMatch(DARK);
  await choose(page, "Dark");
  await expect.poll(() => headerColor("Appearance")).toMatch(DARK);

  // The restart has to wait for this, or it could start with the old choice.
  await expect.poll(() => storedAccount(page)).toContain('"selectedTheme":"dark"');
  await app.restart();
  await openAppearance();
  await expect.poll(() => headerColor("Appearance")).toMatch(DARK);
  await expect.poll(() => page.getByRole("radio", { name: "Dark" }).isChecked()).toBe(true);

  await choose(page, "Device Settings");
  await expect.poll(() => headerColor("Appearance")).not.toMatch(DARK);
  // The phone turns dark while the application runs, with neither a restart nor another choice.
  await page.emulateMedia({ colorScheme: "dark" });
  await expect.poll(() => headerColor("Appearance")).toMatch(DARK);
});
