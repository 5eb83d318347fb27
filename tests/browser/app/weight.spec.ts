/*
 * Fails once the figure that `scriptBytes` gives for a simulator's crowd reaches 450,000, as
 * `toBeLessThan` excludes the budget itself; a failed measurement still goes through the closing
 * steps.
 */
import { expect, it } from "vitest";

import { loadCrowd, scriptBytes } from "../../../bench/measures";
import { openBrowser } from "../../../bench/page";
import { startSimulator } from "../../../simulator/server";
import { findShell } from "../../../tools/chromium.mjs";

const BUDGET = 450_000;

it("keeps the code before the first tile light", async () => {
  const simulator = await startSimulator();
  const browser = await openBrowser(await findShell());
  try {
    const crowd = await loadCrowd(simulator);
    expect(await scriptBytes(browser, simulator.url, crowd)).toBeLessThan(BUDGET);
  } finally {
    await browser.close();
    await simulator.close();
  }
});
