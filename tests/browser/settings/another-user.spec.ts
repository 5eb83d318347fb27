import { afterEach, expect, it } from "vitest";

import { start } from "../support/start";
import { press } from "../support/steps";
import { storedAccount } from "./storedAccount";

let app: Awaited<ReturnType<typeof start>>;
afterEach(() => app.close());

it("leaves nothing of the old account behind when somebody else logs in", async () => {
  app = await start();
  const { page, panel } = app;
  await page.getByText("Ceiling light").waitFor();
  await expect.poll(() => storedAccount(page)).toContain("Haruka");
  // An answer that is still on its way when the user leaves.
  await panel.fault({ method: "GET", path: "/1/settings", delay: 1500 });
  await press(app.page, "Settings");
  await press(app.page, /^Haruka/);
  await press(app.page, "Logout");

  await press(app.page, "Login");
  await page.getByRole("textbox", { name: "Email" }).fill("kenji@example.com");
  await press(app.page, "Next");
  await page.getByText("kenji@example.com").waitFor();
  expect(await storedAccount(page)).not.toContain("Haruka");
  const [mail] = await panel.mails();
  await panel.phone({ link: mail?.link });

  await page.getByRole("tab", { name: "Control" }).waitFor();
  await press(app.page, "Settings");
  await page.getByRole("button", { name: /^Kenji/ }).waitFor();
  await page.getByText("Guest / 3 members").waitFor();
  expect(await page.getByText("Haruka").count()).toBe(0);
  expect(await page.getByText("Cabin").count()).toBe(0);
});
