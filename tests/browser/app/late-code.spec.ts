/*
 * Delays or loses parts of the application's code and checks that the screen or the language still
 * arrives. Each test starts the application normally, sets a trap for a file and reloads, so that
 * the trap is in place before the code is requested again.
 */
import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import { button, press, told } from "../support/steps";
import { holdAnswer } from "../support/traffic";

const SHARED = "**/__common-*.js";

it("opens a screen that was tapped while the code was still on its way", async () => {
  const { page } = await startApp();
  const release = await holdAnswer(page, SHARED);
  // The application fetches the same screen ahead, and this one's code last.
  const ahead = page.waitForResponse(/\/DiscoverStackScreen-/);
  await page.reload();
  await press(page, /^Ceiling light/);
  await ahead;
  // The shared code is let go after the screen fetched ahead has arrived, so the tapped screen
  // must still win.
  release();
  await button(page, "Off").waitFor();
});

it.each([SHARED, "**/ControlLightStackScreen-*.js"])(
  "shows a screen after all when %s was lost",
  async (file) => {
    const { page } = await startApp();
    // Requests for the file fail until the route is removed, so Retry has to fetch it anew and
    // can't rely on the failed attempt.
    await page.route(file, (route) => route.abort());
    await page.reload();
    await press(page, /^Ceiling light/);
    await told(page, "This screen can't be shown right now.");
    await page.unroute(file);
    await press(page, "Retry");
    await button(page, "Off").waitFor();
  },
);

it("speaks Japanese although its texts were lost once", async () => {
  const { page } = await startApp({ lang: "ja" });
  // Just the first request fails. No button is pressed afterwards, so the application has to ask
  // again by itself.
  await page.route("**/japanese-*.js", (route) => route.abort(), { times: 1 });
  await page.reload();
  expect(await page.getByRole("tab").first().innerText()).toBe("コントロール");
});
