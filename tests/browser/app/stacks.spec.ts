/*
 * Tests how screens lie on top of one another: while their code loads, under the keyboard, under
 * hasty presses and while a login is still fetching data. Answers are held back to stretch a short
 * moment, and in the test of double presses the page's clock is stopped for the same purpose. What
 * is in front is judged by buttons, focus, dialogs and the requests that were sent.
 */
import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import { recorded } from "../support/phone";
import type { App } from "../support/start";
import { button, leaveBy, onTabs, press, sent, told } from "../support/steps";
import { holdAnswer, quiet } from "../support/traffic";

let app: App;

/** Lets the page draw where its clock stands. */
const nextFrames = (page: App["page"]) =>
  page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));

/**
 * Screens that lie beneath another are marked `aria-hidden`, so a focused element inside such a
 * part is one the user can't see.
 */
const focused = () =>
  app.page.evaluate(() => {
    const { activeElement } = document;
    return {
      label: activeElement?.getAttribute("aria-label"),
      isCovered: Boolean(activeElement?.closest('[aria-hidden="true"]')),
    };
  });

it("shows a way out while a stack is on its way, and reports one view of it", async () => {
  app = await startApp();
  // Holds back the code of the screen, so that the placeholder with its Close button stays long
  // enough to be checked.
  const release = await holdAnswer(app.page, "**/SettingsStackScreen-*");
  await press(app.page, "Settings");
  await app.page.getByRole("progressbar").waitFor();
  await button(app.page, "Close").waitFor();
  release();
  await told(app.page, "Licenses");
  // The `\w*` also catches longer names that end in Settings, so a view reported by the
  // placeholder under such a name would appear in the list.
  const views = async () => JSON.stringify(await recorded(app.page)).match(/"screen_name":"\w*Settings"/g);
  await expect.poll(views).toEqual(['"screen_name":"Settings"']);
});

it("keeps the keyboard on the screen in front, and gives the focus back", async () => {
  app = await startApp();
  await button(app.page, "Settings").press("Enter");
  await told(app.page, "Licenses");
  for (let step = 0; step < 30; step++) {
    await app.page.keyboard.press("Tab");
    // Checked after each step, because the focus could slip under the screen and come back
    // unnoticed.
    expect((await focused()).isCovered).toBe(false);
  }
  await button(app.page, "Close").press("Enter");
  // Closing has to return the focus to the button that opened the screen, or keyboard users would
  // lose their place.
  await expect.poll(focused).toEqual({ label: "Settings", isCovered: false });
});

it("takes a double press for one, when a sheet opens and when it closes", async () => {
  app = await startApp({ clock: true, touch: true });
  const { page, panel } = app;
  const pressTwice = async (name: string | RegExp) => {
    // Measured once before both taps: the second one has to land on the same spot, whatever has
    // come there by then.
    const { x = 0, y = 0, width = 0, height = 0 } = (await button(page, name).boundingBox()) ?? {};
    // The clock can be paused at a later time but not at an earlier one, hence the second added to
    // the page's own time.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
    for (let presses = 0; presses < 2; presses += 1) {
      await page.touchscreen.tap(x + width / 2, y + height / 2);
      // Lets 150 milliseconds pass after a tap, so the second comes while the sheet may still be
      // moving.
      await page.clock.runFor(150);
      await nextFrames(page);
    }
    await page.clock.resume();
  };
  // The remote control is loaded by now, so that it opens at once.
  await press(page, /^Ceiling light/);
  await leaveBy(page, "Close");
  await pressTwice(/^Ceiling light/);
  await button(page, "Close").waitFor();
  await quiet(page);
  // A second tap that reached the remote control would have switched the light and left a request
  // here.
  expect(await sent(panel, /^POST .*light$/)).toEqual([]);
  await pressTwice("Close");
  await onTabs(page);
  // Here the second tap could open the light again from the list beneath, so no dialog may be
  // left.
  expect(await page.getByRole("dialog").count()).toBe(0);
});

it("leaves alone what the user opens while the login still fetches the account", async () => {
  app = await startApp({ signedOut: true });
  // The login can't finish fetching while this answer is held, which leaves time to open Settings
  // in between.
  const release = await holdAnswer(app.page, "**/api/1/homes/*/discover");
  await app.open(app.household.link);
  await press(app.page, "Settings");
  await told(app.page, "Licenses");
  // The wait is set up before the release, so that the answer can't slip past it.
  const fetched = app.page.waitForResponse("**/api/1/homes/*/discover");
  release();
  await fetched;
  await quiet(app.page);
  // Settings must still be in front once the login has finished. Had the application gone back to
  // its tabs, this button would be gone.
  await press(app.page, "Licenses");
  await button(app.page, "Back").waitFor();
});
