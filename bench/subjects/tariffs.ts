import type { Page } from "playwright-core";

import { startSimulator } from "../../simulator/server";
import { panelOf } from "../../tests/browser/support/start";
import { button, press, turnDrum } from "../../tests/browser/support/steps";
import { median } from "../page";
import { type Bench, type Figure, ms, tapUntil } from "../subject";

/**
 * This runs in the page. It spins the open drum by two rows a frame and returns the longest gap between
 * frames.
 */
async function spinDrum(): Promise<number> {
  const drum = document.querySelector("[role=listbox]")!;
  const frame = () => new Promise<number>(requestAnimationFrame);
  let [longest, last] = [0, await frame()];
  for (let count = 0; count < 120; count++) {
    drum.scrollTop += 72;
    const now = await frame();
    [longest, last] = [Math.max(longest, now - last), now];
  }
  return longest;
}

/** The first tier's drum has 998 rows once the second tier ends at 999 kWh. */
async function measureDrum(page: Page) {
  const tier = (name: string) => page.getByRole("group", { name }).getByRole("button").first();
  await page.getByRole("tab", { name: "Energy" }).click();
  await press(page, /^Utility room/, "Select Rate Plan", "Setting up buying power", "Standard S");
  await button(page, "Set up manually").click();
  await tier("SECOND LEVEL RATE").click();
  await turnDrum(page, "SECOND LEVEL RATE", 878);
  await tier("SECOND LEVEL RATE").click();
  const opening = await tapUntil(page, tier("FIRST LEVEL RATE"), "[role=listbox]");
  return { opening, frame: await page.evaluate(spinDrum) };
}

/** The crowd has no smart meter, so these figures come from the family, on a simulator of their own. */
export async function tariffFigures({ browser, runs }: Bench): Promise<Figure[]> {
  const simulator = await startSimulator({ port: 0 });
  const { link } = await panelOf(simulator.url).world("family");
  const taken = [];
  for (let run = 0; run < runs; run++) {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: "en-US" });
    await page.goto(link);
    taken.push(await measureDrum(page));
    await page.close();
  }
  await simulator.close();
  return [
    ["Tap on a tier to its drum of 998 rows", ms(median(taken.map(({ opening }) => opening))), ""],
    ["Longest frame while that drum spins", ms(median(taken.map(({ frame }) => frame))), "17 ms"],
  ];
}
