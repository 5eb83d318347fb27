import { afterEach, beforeEach, expect, it } from "vitest";

import { start } from "../support/start";
import { sent } from "../support/steps";

let app: Awaited<ReturnType<typeof start>>;
beforeEach(async () => void (app = await start()));
afterEach(() => app.close());

const switcher = () => app.page.getByRole("button", { name: "Switch Home" }).first();

async function choose(name: string) {
  await switcher().click();
  await app.page.getByRole("button", { name, exact: true }).last().click();
}

it("shows the chosen home's appliances", async () => {
  const { page } = app;
  const tile = page.getByText("Ceiling light");
  await tile.waitFor();
  await choose("Cabin");
  await tile.waitFor({ state: "detached" });
  expect(await switcher().textContent()).toContain("Cabin");
  await choose("Tokyo");
  await tile.waitFor();
});

it("asks the cloud for nothing when the sheet is cancelled, and tells a failed switch", async () => {
  const { page, panel } = app;
  await page.getByText("Ceiling light").waitFor();
  const before = await sent(panel, "GET /3/dashboard");
  await choose("Cancel");
  await page.getByText("Switch Home").waitFor({ state: "detached" });
  expect(await sent(panel, "GET /3/dashboard")).toEqual(before);

  await panel.fault({
    method: "GET",
    path: "/3/dashboard",
    status: 400,
    body: { code: 400001, message: "The home is being moved" },
  });
  await choose("Cabin");
  await page.getByText("The home is being moved").waitFor();
  await page.getByRole("button", { name: "OK" }).click();
  expect(await switcher().textContent()).toContain("Cabin");
});
