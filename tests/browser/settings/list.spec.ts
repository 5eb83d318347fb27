import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import type { App } from "../support/start";
import { holdAnswer } from "../support/traffic";

let app: App;

it("shows the homes when they are fresh, and nothing below them jumps", async () => {
  app = await startApp();
  const { page } = app;
  await page.getByText("Ceiling light").waitFor();
  const release = await holdAnswer(page, "**/1/settings");
  await page.getByRole("button", { name: "Settings", exact: true }).click();

  const support = page.getByRole("heading", { name: "SUPPORT" });
  const home = page.getByRole("button", { name: /^Tokyo/ });
  // A trial click waits until the sheet has come to rest.
  await page.getByRole("button", { name: /^Mode/ }).click({ trial: true });
  expect(await home.count()).toBe(0);
  const place = await support.boundingBox();
  release();
  await home.waitFor();
  expect(await support.boundingBox()).toEqual(place);
});
