import { createHash } from "node:crypto";
import { readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";

import { installed, root, run, stop } from "./run.mjs";

const OUT = `${root}dist/web`;
const SOURCES = [
  "index.ts",
  "app.config.ts",
  "babel.config.js",
  "metro.config.js",
  "package-lock.json",
  "tsconfig.json",
  "src",
  "public",
];

function fingerprint() {
  const hash = createHash("sha256");
  const add = (path) => {
    const entry = statSync(`${root}${path}`, { throwIfNoEntry: false });
    if (entry?.isDirectory())
      for (const name of readdirSync(`${root}${path}`).toSorted()) add(`${path}/${name}`);
    else if (entry) hash.update(`${path}\0`).update(readFileSync(`${root}${path}`));
  };
  SOURCES.forEach(add);
  return hash.digest("hex");
}

const built = () => {
  try {
    return readFileSync(`${OUT}/.sources`, "utf8");
  } catch {
    return "";
  }
};

const SHARED = /<script src="([^"]*__common-[^"]*)" defer><\/script>/;

/**
 * Rewrites the page so that shared code is fetched before the first on-demand screen, not before the first
 * render.
 */
export function deferSharedCode(folder) {
  const page = `${folder}/index.html`;
  const html = readFileSync(page, "utf8");
  writeFileSync(page, html.replace(SHARED, '<link id="shared-code" rel="shared-code" href="$1" />'));
}

/** Builds the web application when its sources changed since the last time. */
export async function buildWeb() {
  const sources = fingerprint();
  if (built() === sources) return;
  console.log("Building the application…");
  const { ok, output } = await run(installed("expo"), ["export", "-p", "web", "--output-dir", "dist/web"]);
  if (!ok) stop(`The application could not be built.\n${output}`);
  deferSharedCode(OUT);
  writeFileSync(`${OUT}/.sources`, sources);
}
