import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

import { run, stop } from "./run.mjs";

/** The shell has no window of its own, which is a fourth of a browser's work. */
const SHELL = "chromium-headless-shell";
const FULL = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];

const canRun = (path) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const onPath = (names) =>
  (process.env.PATH ?? "")
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(canRun);

/** The fonts match those of a phone and include Japanese characters. */
const FONTS = ["fonts-noto-cjk", "fonts-roboto-unhinted"];

async function installFromDebian(name) {
  if (process.getuid?.() !== 0 || !canRun("/usr/bin/apt-get")) return;
  console.log("Installing a browser…");
  await run("apt-get", ["update"]);
  await run("apt-get", ["install", "-y", "--no-install-recommends", name, ...FONTS]);
}

async function find(names) {
  const found = process.env.CHROMIUM || onPath(names);
  if (found) return found;
  await installFromDebian(names[0]);
  return onPath([...names, ...FULL]);
}

const noBrowser = () =>
  stop("The browser tests need Chromium: install it, or name its program in the setting CHROMIUM.");

/** Uses the browser that CHROMIUM names, else one on PATH, else it installs Debian's package. */
export const findShell = async () => (await find([SHELL])) ?? noBrowser();

/** Measurements are taken in a whole browser, as people use it. */
export const findChromium = async () => (await find(FULL)) ?? noBrowser();
