import type { Browser, BrowserContext, Page } from "playwright-core";

import type { RunningSimulator } from "../simulator/server";
import { median, percentile, PHONE, seenAfter, watchFor } from "./page";

export interface Crowd {
  link: string;
  /** The launch is over when a tile with this appliance name is on the screen. */
  firstTile: string;
  hub: { id: string };
  /** The reply is the dashboard's JSON text, exactly as the cloud sent it. */
  reply: string;
}

const tellPanel = ({ url }: RunningSimulator, path: string, body: object) =>
  fetch(`${url}/panel/api/${path}`, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify(body),
  });

/** Loads the "crowd" household into the simulator and asks the cloud which appliance comes first. */
export async function loadCrowd(simulator: RunningSimulator): Promise<Crowd> {
  const { url } = simulator;
  const { token, link } = await (await tellPanel(simulator, "world", { name: "crowd" })).json();
  const fields = "fields=user,devices,controls,account,updatable_devices,electricity,widgets,news";
  const headers = { authorization: `Bearer ${token}` };
  const reply = await (await fetch(`${url}/api/3/dashboard?${fields}`, { headers })).text();
  const { homes } = JSON.parse(reply);
  const { controls, devices } = homes[0].dashboard;
  return { link, firstTile: controls[0].payload.nickname, hub: devices[0], reply };
}

/** The returned browser context has signed in once, so its pages start from the stored state. */
export async function signedIn(browser: Browser, { link, firstTile }: Crowd): Promise<BrowserContext> {
  const context = await browser.newContext(PHONE);
  await watchFor(context, firstTile);
  const page = await context.newPage();
  await seenAfter(page, () => page.goto(link));
  // The application stores the account only once the page is idle.
  await page.waitForTimeout(2000);
  await page.close();
  return context;
}

const slowDown = async (page: Page, rate: number) =>
  (await page.context().newCDPSession(page)).send("Emulation.setCPUThrottlingRate", { rate });

/** Opens a new tab and empties the browser's cache. */
async function coldPage(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send("Network.clearBrowserCache");
  // A user's browser has a spare process ready for the next page. Here that process is still starting.
  await page.waitForTimeout(500);
  return page;
}

/** Adds up the compressed sizes of the scripts that were requested before the first tile appeared. */
export async function scriptBytes(browser: Browser, url: string, crowd: Crowd): Promise<number> {
  const context = await signedIn(browser, crowd);
  const page = await coldPage(context);
  const until = await seenAfter(page, () => page.goto(url));
  const bytes = await page.evaluate((end) => {
    const loaded = performance.getEntriesByType("resource") as PerformanceResourceTiming[];
    return loaded
      .filter(({ name, startTime }) => name.endsWith(".js") && startTime < end)
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
  }, until);
  await context.close();
  return bytes;
}

interface Launches {
  cold: number;
  reload: number;
  slow: number;
  heap: number;
}

/**
 * Measures the milliseconds from the navigation to the painted first tile, and the heap's bytes afterwards.
 */
export async function launches(browser: Browser, url: string, crowd: Crowd, runs: number): Promise<Launches> {
  const context = await signedIn(browser, crowd);
  const times = { cold: [] as number[], reload: [] as number[], slow: [] as number[] };
  const heaps: number[] = [];
  for (let run = 0; run < runs; run++) {
    const page = await coldPage(context);
    times.cold.push(await seenAfter(page, () => page.goto(url)));
    await page.waitForTimeout(1000);
    times.reload.push(await seenAfter(page, () => page.reload()));
    await slowDown(page, 4);
    times.slow.push(await seenAfter(page, () => page.reload()));
    await page.close();
    // The collection would also empty the engine's code cache, so the heap is measured in a page of its own.
    const other = await coldPage(context);
    await seenAfter(other, () => other.goto(url));
    await other.waitForTimeout(1000);
    heaps.push(await usedHeap(other));
    await other.close();
  }
  await context.close();
  return {
    cold: median(times.cold),
    reload: median(times.reload),
    slow: median(times.slow),
    heap: median(heaps),
  };
}

/** Measures reloads with a cloud that takes `delay` milliseconds for each request of a launch. */
export async function distantLaunch(
  browser: Browser,
  simulator: RunningSimulator,
  crowd: Crowd,
  runs: number,
  delay: number,
): Promise<number> {
  const context = await signedIn(browser, crowd);
  const page = await context.newPage();
  await seenAfter(page, () => page.goto(simulator.url));
  const requests: { method: string; path: string }[] = await (
    await fetch(`${simulator.url}/panel/api/requests`)
  ).json();
  const kinds = new Map(requests.map(({ method, path }) => [`${method} ${path}`, { method, path }]));
  for (const kind of kinds.values())
    await tellPanel(simulator, "faults", { ...kind, delay, times: 1_000_000 });
  const times: number[] = [];
  for (let run = 0; run < runs; run++) {
    await page.waitForTimeout(1000);
    times.push(await seenAfter(page, () => page.reload()));
  }
  await context.close();
  return median(times);
}

export async function usedHeap(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send("HeapProfiler.collectGarbage");
  return (await session.send("Runtime.getHeapUsage")).usedSize;
}

/** This runs in the page and measures the time from an event's arrival to the frame that paints its value. */
function watchForValue(text: string): void {
  const page = globalThis as unknown as { arrivedAt: number; shown: Promise<number> };
  page.shown = new Promise((resolve) => {
    const observer = new MutationObserver((changes) => {
      if (!changes.some(({ target }) => target.textContent?.includes(text))) return;
      observer.disconnect();
      // A message posted from the frame's callback runs right after its painting.
      requestAnimationFrame(() => {
        const { port1, port2 } = new MessageChannel();
        port1.addEventListener("message", () => resolve(performance.now() - page.arrivedAt));
        port1.start();
        port2.postMessage(undefined);
      });
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true });
  });
}

/**
 * This runs in the page before the application does. It notes when a sensor reading arrives and writes it
 * into the probe element, if there is one.
 */
function listenForReadings(): void {
  const page = globalThis as unknown as { arrivedAt: number; WebSocket: typeof WebSocket };
  page.WebSocket = class extends WebSocket {
    constructor(url: string | URL, protocols?: string | string[]) {
      super(url, protocols);
      this.addEventListener("message", ({ data }) => {
        const event = JSON.parse(String(data)) as { type: string; val: number };
        if (event.type !== "sensor") return;
        page.arrivedAt = performance.now();
        const probe = document.getElementById("probe");
        if (probe) probe.textContent = String(event.val);
      });
    }
  };
}

/**
 * This runs in the page and adds a bare text element, whose repaint shows how long the browser itself needs.
 */
function addProbe(): void {
  const probe = document.createElement("div");
  probe.id = "probe";
  probe.style.cssText = "position: fixed; top: 0";
  document.body.append(probe);
}

/** This runs in the page for one second and returns the longest gap between two frames. */
const longestFrame = (): Promise<number> =>
  new Promise((resolve) => {
    const start = performance.now();
    let [last, longest] = [start, 0];
    const frame = () => {
      const now = performance.now();
      longest = Math.max(longest, now - last);
      last = now;
      if (now - start < 1000) requestAnimationFrame(frame);
      else resolve(longest);
    };
    requestAnimationFrame(frame);
  });

interface Repaints {
  median: number;
  late: number;
}

/**
 * Measures the milliseconds from a sensor event's arrival to the frame that shows it, both on a card and in a
 * bare text element. It also measures the longest frame during a burst of events.
 */
export async function repaints(
  browser: Browser,
  simulator: RunningSimulator,
  crowd: Crowd,
  runs: number,
  os: "android" | "ios",
): Promise<{ card: Repaints; text: Repaints; burst: number }> {
  const context = await signedIn(browser, crowd);
  await context.addInitScript(listenForReadings);
  const page = await context.newPage();
  await seenAfter(page, () => page.goto(`${simulator.url}/?os=${os}`));
  await page.waitForTimeout(3000);

  const measure = (val: number) =>
    tellPanel(simulator, "reading", { device: crowd.hub.id, metric: "te", val });
  const often = async (): Promise<Repaints> => {
    const times: number[] = [];
    for (let run = 0; run < runs; run++) {
      const val = 10 + (run % 20) + 0.5;
      await page.evaluate(watchForValue, String(val));
      await measure(val);
      times.push(await page.evaluate(() => (globalThis as unknown as { shown: Promise<number> }).shown));
      await page.waitForTimeout(30);
    }
    return { median: median(times), late: percentile(times, 95) };
  };

  const card = await often();
  const frame = page.evaluate(longestFrame);
  for (let count = 0; count < 200; count++) {
    void measure(10 + (count % 200) / 10);
    await new Promise((resolve) => setTimeout(resolve, 4));
  }
  const burst = await frame;
  await page.evaluate(addProbe);
  const text = await often();
  await context.close();
  return { card, text, burst };
}
