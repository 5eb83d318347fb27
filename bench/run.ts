import { startSimulator } from "../simulator/server";
import { firstLaunches, launches, loadCrowd, repaints, scriptBytes, taps } from "./measures";
import { openBrowser } from "./page";
import { records } from "./records";

const RUNS = Number(process.env.RUNS ?? 7);

const ms = (value: number) => `${value.toFixed(value < 10 ? 2 : 0)} ms`;
const table = (rows: [string, string, string][]) =>
  rows.map(([what, value, goal]) => `${what.padEnd(64)}${value.padStart(10)}   ${goal}`).join("\n");

const simulator = await startSimulator();
const browser = await openBrowser();
try {
  const crowd = await loadCrowd(simulator);
  const bytes = await scriptBytes(browser, simulator.url, crowd);
  const launch = await launches(browser, simulator.url, crowd, RUNS);
  const first = await firstLaunches(browser, simulator.url, crowd, RUNS);
  const tap = await taps(browser, simulator.url, crowd, RUNS);
  const record = records(crowd.reply);
  const repaint = await repaints(browser, simulator, crowd, RUNS * 15);
  console.log(`20 hubs, 400 appliances, 100 scenes; medians of ${RUNS} runs\n`);
  console.log(
    table([
      ["JavaScript before the first tile, compressed", `${(bytes / 1000).toFixed(0)} KB`, "at most 450 KB"],
      ["Launch to the first tile, the browser's cache emptied", ms(launch.cold), "450 ms"],
      ["Launch to the first tile, with code that is new to the browser", ms(first), ""],
      ["Launch to the first tile, reload", ms(launch.reload), "350 ms"],
      ["Launch to the first tile, reload, CPU 4 times slower", ms(launch.slow), "2500 ms"],
      ["Tap on a tile to its control screen", ms(tap), "70 ms"],
      ["Sensor event to its frame", ms(repaint.card.median), "10 ms"],
      ["Sensor event to its frame, 95 of 100", ms(repaint.card.late), "16 ms"],
      ["The same for a bare text", `${ms(repaint.text.median)}, ${ms(repaint.text.late)}`, ""],
      ["Longest frame while 200 events arrive in a second", ms(repaint.burst), ""],
      ["Reading the dashboard's reply", ms(record.read), "20 ms"],
      ["Changing one appliance", ms(record.change), "0.1 ms"],
      ["Heap after the launch", `${(launch.heap / 1e6).toFixed(0)} MB`, ""],
    ]),
  );
} finally {
  await browser.close();
  await simulator.close();
}
