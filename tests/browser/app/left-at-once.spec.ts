import { expect, it } from "vitest";

import { storedAccount } from "../settings/storedAccount";
import { start } from "../support/start";

it("keeps a change when the page is closed in the same moment", async () => {
  const app = await start();
  try {
    const { context, page, simulator } = app;
    await page.getByRole("button", { name: "Settings", exact: true }).click();
    await page.getByRole("button", { name: /^Mode/ }).click();
    await page.getByRole("radio", { name: "Dark" }).dispatchEvent("click");
    await page.close();

    const another = await context.newPage();
    await another.goto(`${simulator.url}/panel`);
    expect(await storedAccount(another)).toContain('"selectedTheme":"dark"');
  } finally {
    await app.close();
  }
});
