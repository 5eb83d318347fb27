import { afterEach, expect, it } from "vitest";

import { start } from "../support/start";

let app: Awaited<ReturnType<typeof start>>;
afterEach(() => app.close());

it("shows the homes when they are fresh, and nothing below them jumps", async () => {
  app = await start();
  const { page, panel } = app;
  await page.getByText("Ceiling light").waitFor();
  await page.waitForLoadState("networkidle");
  await panel.fault({ method: "GET", path: "/1/settings", delay: 1500 });
  await page.getByRole("button", { name: "Settings", exact: true }).click();

  const support = page.getByRole("heading", { name: "SUPPORT" });
  const home = page.getByRole("button", { name: /^Tokyo/ });
  await support.waitFor();
  await page.waitForTimeout(800);
  expect(await home.count()).toBe(0);
  const place = await support.boundingBox();
  await home.waitFor();
  expect(await support.boundingBox()).toEqual(place);
});
