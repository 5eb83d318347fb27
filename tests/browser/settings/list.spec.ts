import { afterEach, expect, it } from "vitest";

import { start } from "../support/start";
import { sent } from "../support/steps";

let app: Awaited<ReturnType<typeof start>>;
afterEach(() => app.close());

it("shows the homes when they are fresh, and nothing below them jumps", async () => {
  app = await start();
  const { page } = app;
  await page.getByText("Ceiling light").waitFor();
  await expect.poll(() => sent(app.panel, /discover$/)).not.toEqual([]);
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  await page.route("**/1/settings", (route) => answered.then(() => route.continue()));
  await page.getByRole("button", { name: "Settings", exact: true }).click();

  const support = page.getByRole("heading", { name: "SUPPORT" });
  const home = page.getByRole("button", { name: /^Tokyo/ });
  // A trial click waits until the sheet has come to rest.
  await page.getByRole("button", { name: /^Mode/ }).click({ trial: true });
  expect(await home.count()).toBe(0);
  const place = await support.boundingBox();
  answer();
  await home.waitFor();
  expect(await support.boundingBox()).toEqual(place);
});
