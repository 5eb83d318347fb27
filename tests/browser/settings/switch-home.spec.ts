/*
 * Switches between two homes through the sheet behind the `Switch Home` button, and follows the
 * result in a tile, in the button's text and in the dashboard requests.
 */
import { beforeEach, expect, it } from "vitest";

import { startApp } from "../support/journey";
import type { App } from "../support/start";
import { pickInSheet, sent } from "../support/steps";
import { quiet } from "../support/traffic";

let app: App;
beforeEach(async () => void (app = await startApp()));

const switcher = () => app.page.getByRole("button", { name: "Switch Home" }).first();

async function switchTo(name: string) {
  await switcher().click();
  await pickInSheet(app.page, name);
}

it("shows the chosen home's appliances", async () => {
  const { page } = app;
  // The tile is shown for Tokyo and not for Cabin, so it tells which home is on screen.
  const tile = page.getByText("Ceiling light");
  await tile.waitFor();
  await switchTo("Cabin");
  await tile.waitFor({ state: "detached" });
  await expect.poll(() => switcher().textContent()).toContain("Cabin");
  await switchTo("Tokyo");
  await tile.waitFor();
});

it("asks the cloud for nothing when the sheet is cancelled, and tells a failed switch", async () => {
  const { page, panel } = app;
  await page.getByText("Ceiling light").waitFor();
  const before = await sent(panel, "GET /3/dashboard");
  await switchTo("Cancel");
  await page.getByText("Switch Home").waitFor({ state: "detached" });
  // A request could still follow the closing of the sheet, so the lists are compared only when the
  // traffic rests.
  await quiet(page);
  expect(await sent(panel, "GET /3/dashboard")).toEqual(before);

  await panel.fault({
    method: "GET",
    path: "/3/dashboard",
    status: 400,
    body: { code: 400001, message: "The home is being moved" },
  });
  await switchTo("Cabin");
  await page.getByText("The home is being moved").waitFor();
  await page.getByRole("button", { name: "OK" }).click();
  // The button names the new home although its dashboard was refused.
  await expect.poll(() => switcher().textContent()).toContain("Cabin");
});
