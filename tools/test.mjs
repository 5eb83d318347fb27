import { buildWeb } from "./buildWeb.mjs";
import { browser, bundles, finish, phones, prebuild, quick, report } from "./checks.mjs";
import { findChromium } from "./chromium.mjs";
import { install } from "./install.mjs";

await install();
const chromium = await findChromium();
const results = await Promise.all(quick.map(report));
results.push(...(await Promise.all([bundles, prebuild].map(report))));
results.push(await report(phones));
await buildWeb();
// Last and alone: what people wait for is measured in time.
results.push(await report(browser(chromium)));
finish(results);
