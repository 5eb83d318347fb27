/*
 * Drags with the mouse where a finger would swipe: over the pages of a remote control and along
 * the strip of cards in Discover. Both tests measure a position, drag in small steps and expect
 * the content to come to rest at an exact place, not where the pointer let go.
 */
import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import type { App } from "../support/start";
import { button, press, sent } from "../support/steps";

let app: App;

it("turns the pages of a remote control by dragging, without pressing the button under the pointer", async () => {
  app = await startApp();
  const { page, panel } = app;
  await press(page, "TV");
  await button(page, "Mute").hover();
  const { x = 0, y = 0 } = (await button(page, "Mute").boundingBox()) ?? {};
  await page.mouse.down();
  // The path is mostly sideways but not straight, as a hand would move, and starts on Mute itself.
  await page.mouse.move(x - 100, y + 40, { steps: 8 });
  await page.mouse.up();
  const leftOfMute = async () => (await button(page, "Mute").boundingBox())?.x;
  // The pointer moved little more than 100 pixels, yet the page must travel its full width of 390.
  await expect.poll(leftOfMute).toBe(x - 390);

  await press(page, "Cinema mode");
  await expect.poll(() => sent(panel, /^POST .*\/send$/)).toHaveLength(1);
  // A press of Mute would have been sent to this path. It is checked after a later button's
  // request has arrived, so a stray one would have had time to show.
  expect(await sent(panel, /^POST .*\/tv$/)).toEqual([]);
});

it("leaves a dragged strip at its next card", async () => {
  app = await startApp({ size: "small" });
  const { page } = app;
  await page.getByRole("tab", { name: "Discover" }).click();
  const leftOf = async (title: RegExp) => (await page.getByRole("link", { name: title }).boundingBox())?.x;
  await page.getByRole("link", { name: /^Five ways/ }).hover();
  const first = await leftOf(/^Five ways/);
  await page.mouse.down();
  await page.mouse.move(20, 260, { steps: 8 });
  await page.mouse.up();
  // The second card must stop exactly where the first one stood before the drag.
  await expect.poll(() => leftOf(/^Ovra nano/)).toBe(first);
});
