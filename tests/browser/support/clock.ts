import type { BrowserContext, Locator, Page } from "playwright-core";

import { quiet, until } from "./traffic";

/** Moves the calendar of the process or page in which it runs. Timers and the flow of time stay real. */
export function shiftDate(by: number): void {
  const real = Date;
  const now = () => real.now() + by;
  globalThis.Date = new Proxy(real, {
    construct: (date, given, kind) => Reflect.construct(date, given.length > 0 ? given : [now()], kind),
    get: (date, name) => (name === "now" ? now : Reflect.get(date, name)),
  });
}

/** Gives the pages the date of this process, which is the simulator's. */
export async function shareDate(context: BrowserContext): Promise<void> {
  await context.addInitScript(shiftDate, Math.round(Date.now() - performance.timeOrigin - performance.now()));
}

/** With faked frames a slide stands still for a real frame now and then, and a click takes it for ended. */
function keepRealFrames(): void {
  for (const name of ["requestAnimationFrame", "cancelAnimationFrame"] as const) {
    const real = globalThis[name].bind(globalThis);
    Object.defineProperty(globalThis, name, { get: () => real, set() {} });
  }
}

/** This must come before the application starts: the clock can neither hurry nor clear an earlier timer. */
export async function installClock(context: BrowserContext): Promise<void> {
  await context.addInitScript(keepRealFrames);
  await context.clock.install({ time: Date.now() });
}

/** Puts the page's clock forward, but not while a request is under way, since that would time out. */
export async function leap(page: Page, time: number): Promise<void> {
  await quiet(page);
  await page.clock.fastForward(time);
  // Alerts come a moment after they were asked for.
  await page.clock.runFor(200);
}

/** Runs the page's clock until this can be seen. Small steps leave the hub time to answer in between. */
export const hurryTo = (awaited: Locator, step = 500) =>
  until(String(awaited), async () => {
    await quiet(awaited.page());
    if (await awaited.isVisible()) return true;
    await awaited.page().clock.fastForward(step);
    return false;
  }).catch(async (cause: unknown) => {
    const shown = await awaited.page().locator("body").innerText();
    throw new Error(`the page shows instead:\n${shown}`, { cause });
  });

/** Keeps a finger still. The page counts the time, so its own shorter timers have fired, however busy it is. */
export const linger = (page: Page, time = 700) =>
  page.evaluate((delay) => new Promise((end) => setTimeout(end, delay)), time);
