import type { Page } from "playwright-core";

import { panelOf } from "../../tests/browser/support/start";
import { press } from "../../tests/browser/support/steps";
import { usedHeap } from "../measures";
import { PHONE } from "../page";
import type { Bench, Figure } from "../subject";

const ROUNDS = 10;

type Way = (string | RegExp)[];

/** The tour lists the screens to open from each tab, each as the sequence of buttons that leads there. */
const TOUR: Record<string, Way[]> = {
  Energy: [[/^Utility room/], [/Amount of energy saved/]],
  Automation: [["Weekday mornings", /^Time & Day/], [/^Heatstroke alert/]],
  Discover: [["MORE"]],
  Control: [
    [/^Air conditioner/],
    [/^Ceiling light/],
    ["TV"],
    ["Curtains"],
    ["Front door"],
    ["Ceiling projector"],
    ["ENE-FARM"],
    ["Stereo"],
    ["Car charger"],
    ["EcoCute"],
    ["Bath"],
    ["Settings", /^Tokyo Owner/, /^Living room Status/],
  ],
};

interface Timers {
  /** The map holds the delay of each timer that has not fired yet. */
  pending: Map<unknown, number>;
  frames: number;
}

/**
 * This runs in the page before the application does. It tracks pending timers and counts requested frames.
 */
function watchTimers(): void {
  const timers: Timers = { pending: new Map(), frames: 0 };
  const { setTimeout, setInterval, clearTimeout, requestAnimationFrame } = globalThis;
  const clear = (id: number) => {
    timers.pending.delete(id);
    clearTimeout(id);
  };
  Object.assign(window, {
    timers,
    clearTimeout: clear,
    clearInterval: clear,
    setTimeout(run: (...values: unknown[]) => void, delay = 0, ...values: unknown[]) {
      const id = setTimeout(() => {
        timers.pending.delete(id);
        run(...values);
      }, delay);
      timers.pending.set(id, delay);
      return id;
    },
    setInterval(run: () => void, delay = 0, ...values: unknown[]) {
      const id = setInterval(run, delay, ...values);
      timers.pending.set(id, delay);
      return id;
    },
    requestAnimationFrame(draw: FrameRequestCallback) {
      timers.frames += 1;
      return requestAnimationFrame(draw);
    },
  });
}

const readTimers = (page: Page) =>
  page.evaluate(() => {
    const { pending, frames } = (globalThis as unknown as { timers: Timers }).timers;
    return { delays: [...pending.values()], frames };
  });

interface HeapSnapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
}

/** The engine compiles a function further the more often it runs, and keeps the result on the heap. */
async function compiledCodeBytes(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  const chunks: string[] = [];
  session.on("HeapProfiler.addHeapSnapshotChunk", ({ chunk }) => chunks.push(chunk));
  await session.send("HeapProfiler.takeHeapSnapshot");
  await session.detach();
  const { snapshot, nodes } = JSON.parse(chunks.join("")) as HeapSnapshot;
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size, code] = [fields.indexOf("type"), fields.indexOf("self_size"), types[0].indexOf("code")];
  let bytes = 0;
  for (let node = 0; node < nodes.length; node += fields.length)
    if (nodes[node + type] === code) bytes += nodes[node + size] ?? 0;
  return bytes;
}

/** Records what the application does during five seconds in which nobody touches the Control tab. */
async function atRest(page: Page) {
  await page.waitForTimeout(3000);
  let requests = 0;
  const count = () => void (requests += 1);
  const before = await readTimers(page);
  page.on("request", count);
  await page.waitForTimeout(5000);
  page.off("request", count);
  const { delays, frames } = await readTimers(page);
  const heap = await usedHeap(page);
  const code = await compiledCodeBytes(page);
  return { timers: delays.length, delays, frames: frames - before.frames, requests, heap, code };
}

async function openAndClose(page: Page, [name, ...further]: Way): Promise<void> {
  if (!name) return;
  // A remote may have keys with these labels too, but they come after its header in the document.
  const waysOut = page.locator("[aria-label=Close], [aria-label=Back]");
  const wayOut = waysOut.nth(await waysOut.count());
  await press(page, name);
  await wayOut.waitFor();
  await openAndClose(page, further);
  await wayOut.click();
  await wayOut.waitFor({ state: "detached" });
}

async function tour(page: Page): Promise<void> {
  for (const [name, screens] of Object.entries(TOUR)) {
    await page.getByRole("tab", { name }).click();
    for (const buttons of screens) await openAndClose(page, buttons);
  }
}

/** The family stands in for the crowd here, because it has every kind of screen. */
export async function leakFigures({ browser, simulator }: Bench): Promise<Figure[]> {
  const { link } = await panelOf(simulator.url).world("family");
  const context = await browser.newContext(PHONE);
  await context.addInitScript(watchTimers);
  const page = await context.newPage();
  await page.goto(link);
  await page.getByRole("tab", { name: "Control" }).waitFor();

  const before = await atRest(page);
  await tour(page);
  const first = await atRest(page);
  for (let round = 2; round <= ROUNDS; round++) await tour(page);
  const last = await atRest(page);
  await context.close();

  const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`;
  const change = (name: "timers" | "frames" | "requests") => `${before[name]}, ${last[name]}`;
  return [
    ["Heap after every tab and twenty screens, once", megabytes(first.heap), ""],
    ["The same after ten rounds", megabytes(last.heap), megabytes(first.heap * 1.1)],
    ["Of these, code that the engine compiled", `${megabytes(first.code)}, ${megabytes(last.code)}`, ""],
    ["Timers running before the rounds, and after them", change("timers"), "none more"],
    [
      "The seconds that those were set for",
      last.delays.map((delay) => Math.round(delay / 1000)).join(", "),
      "",
    ],
    ["Requests in five seconds of rest, before and after", change("requests"), "none more"],
    ["Frames asked for in five seconds of rest, before and after", change("frames"), "none more"],
  ];
}
