import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import type { App } from "../support/start";
import { holdAnswer } from "../support/traffic";

let app: App;

it("shows the stored homes until the fresh ones have come, and nothing below them jumps", async () => {
  app = await startApp();
  const { page } = app;
  await page.getByText("Ceiling light").waitFor();
  const release = await holdAnswer(page, "**/1/settings", (reply) => (reply.homes[0].name = "Tokyo house"));
  await page.getByRole("button", { name: "Settings", exact: true }).click();

  const support = page.getByRole("heading", { name: "SUPPORT" });
  // A trial click waits until the sheet has come to rest.
  await page.getByRole("button", { name: /^Mode/ }).click({ trial: true });
  await page.getByRole("button", { name: /^Tokyo (?!house)/ }).waitFor();
  const place = await support.boundingBox();
  release();
  await page.getByRole("button", { name: /^Tokyo house/ }).waitFor();
  expect(await support.boundingBox()).toEqual(place);
});
