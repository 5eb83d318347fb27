import { afterEach, expect, it } from "vitest";

import { start } from "../support/start";
import { storedAccount } from "./storedAccount";

let app: Awaited<ReturnType<typeof start>>;
afterEach(() => app.close());

const press = (name: string | RegExp) => app.page.getByRole("button", { name, exact: true }).last().click();

it("leaves nothing of the old account behind when somebody else logs in", async () => {
  app = await start();
  const { page, panel } = app;
  await page.getByText("Ceiling light").waitFor();
  await expect.poll(() => storedAccount(page)).toContain("Haruka");
  // An answer that is still on its way when the user leaves.
  await panel.fault({ method: "GET", path: "/1/settings", delay: 1500 });
  await press("Settings");
  await press(/^Haruka/);
  await press("Logout");

  await press("Login");
  await page.getByRole("textbox", { name: "Email" }).fill("kenji@example.com");
  await press("Next");
  await page.getByText("kenji@example.com").waitFor();
  expect(await storedAccount(page)).not.toContain("Haruka");
  const [mail] = await panel.mails();
  await panel.phone({ link: mail?.link });

  await page.getByRole("tab", { name: "Control" }).waitFor();
  await press("Settings");
  await page.getByRole("button", { name: /^Kenji/ }).waitFor();
  await page.getByText("Guest / 3 members").waitFor();
  expect(await page.getByText("Haruka").count()).toBe(0);
  expect(await page.getByText("Cabin").count()).toBe(0);
});
