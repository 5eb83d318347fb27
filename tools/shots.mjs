import { mkdirSync, readdirSync, rmSync, writeFileSync } from "node:fs";

import { buildWeb } from "./buildWeb.mjs";
import { findShell } from "./chromium.mjs";
import { install } from "./install.mjs";
import { installed, quiet, root, run } from "./run.mjs";

const FOLDER = `${root}shots`;

await install();
const CHROMIUM = await findShell();
await buildWeb();
rmSync(FOLDER, { recursive: true, force: true });
mkdirSync(FOLDER);

// `npm run shots -- homes` takes the journeys of one folder. Journeys that measure time may fail here.
await run(installed("vitest"), ["run", "--project", "browser", "--retry=0", ...process.argv.slice(2)], {
  env: { ...quiet, CHROMIUM, SHOTS: FOLDER },
});

const files = readdirSync(FOLDER);
const screens = [...new Set(files.map((file) => file.split("~")[0]))].toSorted((a, b) => a.localeCompare(b));
const toRow = (screen) =>
  `<h2>${screen}</h2><p>${files
    .filter((file) => file.startsWith(`${screen}~`))
    .map((file) => `<img src="${file}" title="${file}" loading="lazy">`)
    .join("")}</p>`;
writeFileSync(
  `${FOLDER}/index.html`,
  `<meta charset="utf-8"><style>img{height:480px;margin:4px;border:1px solid #888}</style>${screens.map(toRow).join("")}`,
);
console.log(`${screens.length} screens: open ${FOLDER}/index.html`);
