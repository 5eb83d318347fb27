/*
 * Checks what the second tap of a double tap does. Where the first tap opens, closes or moves
 * something, the second must not hit what has come under the finger; where the screen stays as it
 * is, both taps must count. The tests run with touch and judge by the requests sent and by the
 * screen that is left in front.
 */
import { expect, it } from "vitest";

import { refused } from "../support/cloud";
import { startApp } from "../support/journey";
import { doubleTap, pressRocking } from "../support/pointer";
import { button, openTab, press, sent, standsOn, told } from "../support/steps";

it("takes a double tap for one where something comes, goes or moves, and for two where nothing does", async () => {
  const { page, panel } = await startApp({ touch: true });
  await doubleTap(button(page, "Switch Home"));
  await doubleTap(button(page, "Cancel"));
  await press(page, /^Air conditioner/, /^Fan Speed/);
  await doubleTap(page.getByRole("radio").last());
  await press(page, "Close", "TV");
  await doubleTap(button(page, "Volume up"));
  await expect.poll(() => sent(panel, /^POST .*\/tv$/)).toHaveLength(2);
  // Arrays in `toMatchObject` must have equal length, so this also proves that the two taps sent a
  // single request.
  expect(await sent(panel, /aircon_settings$/)).toMatchObject([{ air_volume: "5", button: "" }]);

  await press(page, "Close", "Edit");
  await pressRocking(page, "Good morning");
  await told(page, "Edit Scene");
  await press(page, "Edit action");
  // The lookahead leaves out the button that deletes the whole scene, so that just the bins of its
  // actions are counted.
  const bins = page.getByRole("button", { name: /^Delete (?!scene)/ });
  const before = await bins.count();
  await doubleTap(bins.first());
  // When the first row goes, the next one can move up under the finger. With four bins before,
  // three must be left, not two.
  await expect.poll(() => bins.count()).toBe(before - 1);
  await press(page, "Exit action editing");
  expect(await page.getByRole("button", { name: "Add action" }).isVisible()).toBe(true);
});

it("opens nothing that has just loaded in the place of the button", async () => {
  const app = await startApp({ touch: true });
  const { page } = app;
  await openTab(page, "Energy");
  await press(page, /^All/);
  const channels = "GET /1/appliances/distribution-board/power_dist_board";
  await refused(app, channels, () => press(page, "Edit"));
  // The first tap loads the channels, and the second may fall on a row that has just appeared
  // there.
  await doubleTap(button(page, "Reload"));
  await standsOn(page, "DISTRIBUTION BOARD CHANNEL 1");
  // A single step back must lead to the screen with Edit, which it would not if a channel had been
  // opened as well.
  await press(page, "Back");
  await button(page, "Edit").waitFor();
});
