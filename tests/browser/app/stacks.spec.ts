import { afterEach, expect, it } from "vitest";

import { type App, start } from "../support/start";
import { button, press, told } from "../support/steps";

let app: App;
afterEach(() => app.close());

const focused = () =>
  app.page.evaluate(() => {
    const { activeElement } = document;
    return {
      label: activeElement?.getAttribute("aria-label"),
      isCovered: Boolean(activeElement?.closest('[aria-hidden="true"]')),
    };
  });

it("shows a way out while a stack is on its way, and reports one view of it", async () => {
  app = await start();
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  await app.page.route("**/SettingsStackScreen-*", (route) => held.then(() => route.continue()));
  await press(app.page, "Settings");
  await app.page.getByRole("progressbar").waitFor();
  await button(app.page, "Close").waitFor();
  release();
  await told(app.page, "Licenses");
  const views = JSON.stringify(await app.page.evaluate(() => globalThis.__phone?.records));
  expect(views.match(/"screen_name":"\w*Settings"/g)).toEqual(['"screen_name":"Settings"']);
});

it("keeps the keyboard on the screen in front, and gives the focus back", async () => {
  app = await start();
  await button(app.page, "Settings").press("Enter");
  await told(app.page, "Licenses");
  for (let step = 0; step < 30; step++) {
    await app.page.keyboard.press("Tab");
    expect((await focused()).isCovered).toBe(false);
  }
  await button(app.page, "Close").press("Enter");
  await expect.poll(focused, { timeout: 10_000 }).toEqual({ label: "Settings", isCovered: false });
});

it("leaves alone what the user opens while the login still fetches the account", async () => {
  app = await start({ signedOut: true });
  await app.page.route(
    "**/api/1/homes/*/discover",
    async (route) => {
      await press(app.page, "Settings");
      await told(app.page, "Licenses");
      await route.continue();
    },
    { times: 1 },
  );
  const fetched = app.page.waitForResponse("**/api/1/homes/*/energy");
  await app.open(app.household.link);
  await fetched;
  await press(app.page, "Licenses");
  await button(app.page, "Back").waitFor();
});
