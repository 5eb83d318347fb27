import { buildWeb } from "./buildWeb.mjs";
import { browser, bundles, finish, phones, prebuild, quick, report } from "./checks.mjs";
import { findShell } from "./chromium.mjs";
import { install } from "./install.mjs";

await install();
const chromium = findShell();
const results = await Promise.all(quick.map(report));
results.push(...(await Promise.all([bundles, prebuild].map(report))));
results.push(await report(phones));
await buildWeb();
// The browser tests run last and alone, because they can time out on a busy machine.
results.push(await report(browser(await chromium)));
finish(results);
