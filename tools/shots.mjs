import { mkdirSync, readdirSync, rmSync, writeFileSync } from "node:fs";

import { buildWeb } from "./buildWeb.mjs";
import { findShell } from "./chromium.mjs";
import { install } from "./install.mjs";
import { installed, quiet, root, run } from "./run.mjs";

const FOLDER = `${root}shots`;
const LANGUAGES = ["en", "ja"];

await install();
const CHROMIUM = await findShell();
await buildWeb();
rmSync(FOLDER, { recursive: true, force: true });

// `npm run shots -- homes` takes the journeys of one folder. A Japanese journey may end early, where it reads a
// text that it can't translate.
for (const language of LANGUAGES) {
  mkdirSync(`${FOLDER}/${language}`, { recursive: true });
  const env = { ...quiet, CHROMIUM, SHOTS: FOLDER, SHOTS_LANGUAGE: language };
  await run(installed("vitest"), ["run", "--project", "browser", "--retry=0", ...process.argv.slice(2)], {
    env,
  });
}

const pictures = LANGUAGES.flatMap((language) =>
  readdirSync(`${FOLDER}/${language}`).map((file) => ({
    path: `${language}/${file}`,
    screen: file.split("~")[0],
  })),
);
const toRow = (screen) =>
  `<h2>${screen}</h2><p>${pictures
    .filter((picture) => picture.screen === screen)
    .map(({ path }) => `<img src="${path}" title="${path}" loading="lazy">`)
    .join("")}</p>`;
const screens = [...new Set(pictures.map(({ screen }) => screen))].toSorted((a, b) => a.localeCompare(b));
writeFileSync(
  `${FOLDER}/index.html`,
  `<meta charset="utf-8"><style>img{height:480px;margin:4px;border:1px solid #888}</style>${screens.map(toRow).join("")}`,
);
console.log(`${screens.length} screens: open ${FOLDER}/index.html`);
