import { afterEach, expect, it } from "vitest";

import { start } from "../support/start";
import { storedAccount } from "./storedAccount";

let app: Awaited<ReturnType<typeof start>>;
afterEach(() => app.close());

const DARK = /rgb\((\d|[1-5]\d), /;

/** The colour behind the title of the screen in front. */
const headerColor = (title: string) =>
  app.page
    .getByText(title, { exact: true })
    .last()
    .evaluate((element) => {
      for (let view: Element | null = element; view; view = view.parentElement) {
        const { backgroundColor } = getComputedStyle(view);
        if (!backgroundColor.endsWith(", 0)")) return backgroundColor;
      }
      return "";
    });

async function openAppearance() {
  await app.page.getByRole("button", { name: "Settings", exact: true }).first().click();
  await app.page.getByRole("button", { name: /^Mode/ }).click();
  await app.page.getByText("MODE", { exact: true }).waitFor();
}

const choose = (name: string) => app.page.getByRole("radio", { name }).click();

it("changes every screen at once, keeps the choice and follows the phone when asked to", async () => {
  app = await start({ context: { colorScheme: "light" } });
  const { page } = app;
  await openAppearance();
  expect(await headerColor("Appearance")).not.toMatch(DARK);
  await choose("Dark");
  await expect.poll(() => headerColor("Appearance")).toMatch(DARK);

  await expect.poll(() => storedAccount(page)).toContain('"selectedTheme":"dark"');
  await page.reload();
  await openAppearance();
  expect(await headerColor("Appearance")).toMatch(DARK);
  expect(await page.getByRole("radio", { name: "Dark" }).isChecked()).toBe(true);

  await choose("Device Settings");
  await expect.poll(() => headerColor("Appearance")).not.toMatch(DARK);
  await page.emulateMedia({ colorScheme: "dark" });
  await expect.poll(() => headerColor("Appearance")).toMatch(DARK);
});
