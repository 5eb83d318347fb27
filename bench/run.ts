import { startSimulator } from "../simulator/server";
import { findChromium } from "../tools/chromium.mjs";
import { distantLaunch, launches, loadCrowd, repaints, scriptBytes } from "./measures";
import { openBrowser } from "./page";
import { type Bench, type Figure, ms } from "./subject";
import { SUBJECTS } from "./subjects";

const runs = Number(process.env.RUNS ?? 7);
const wanted = process.argv.slice(2);

async function launchFigures({ browser, simulator, crowd }: Bench): Promise<Figure[]> {
  const bytes = await scriptBytes(browser, simulator.url, crowd);
  const launch = await launches(browser, simulator.url, crowd, runs);
  // The import is late because only this measurement runs the application's sources in Node.
  const { records } = await import("./records");
  const record = records(crowd.reply);
  const repaint = await repaints(browser, simulator, crowd, runs * 15, "android");
  const onIos = await repaints(browser, simulator, crowd, runs * 15, "ios");
  const distant = await distantLaunch(browser, simulator, crowd, runs, 100);
  return [
    ["JavaScript before the first tile, compressed", `${(bytes / 1000).toFixed(0)} KB`, "at most 450 KB"],
    ["Launch to the first tile, the browser's cache emptied", ms(launch.cold), ""],
    ["Launch to the first tile, reload", ms(launch.reload), ""],
    ["Launch to the first tile, reload, CPU 4 times slower", ms(launch.slow), "2500 ms"],
    ["Launch to the first tile, reload, 100 ms a request", ms(distant), "650 ms"],
    ["Heap after the launch and a collection", `${(launch.heap / 1e6).toFixed(1)} MB`, "13.5 MB"],
    ["Sensor event to its frame", ms(repaint.card.median), "10 ms"],
    ["Sensor event to its frame, 95 of 100", ms(repaint.card.late), "16 ms"],
    ["Sensor event to its frame, as iOS", ms(onIos.card.median), "2 ms above Android"],
    ["The same for a bare text", `${ms(repaint.text.median)}, ${ms(repaint.text.late)}`, ""],
    ["Longest frame while 200 events arrive in a second", ms(repaint.burst), ""],
    ["Reading the dashboard's reply", ms(record.read), "20 ms"],
    ["Changing one appliance", ms(record.change), "0.1 ms"],
  ];
}

const simulator = await startSimulator();
const browser = await openBrowser(await findChromium());
try {
  console.log(`20 hubs, 400 appliances, 100 scenes; medians of ${runs} runs\n`);
  for (const [name, takeFigures] of Object.entries({ launch: launchFigures, ...SUBJECTS })) {
    if (wanted.length > 0 && !wanted.includes(name)) continue;
    const figures = await takeFigures({ browser, simulator, crowd: await loadCrowd(simulator), runs });
    for (const [what, value, goal] of figures)
      console.log(`${what.padEnd(64)}${value.padStart(12)}   ${goal}`);
  }
} finally {
  await browser.close();
  await simulator.close();
}
