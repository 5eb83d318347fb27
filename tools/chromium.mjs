import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

import { run, stop } from "./run.mjs";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];

const canRun = (path) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const onPath = () =>
  (process.env.PATH ?? "")
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .find(canRun);

/**
 * Uses the browser that CHROMIUM names, or else one on PATH. As a last resort it installs Debian's package.
 */
export async function findChromium() {
  const found = process.env.CHROMIUM || onPath();
  if (found) return found;
  if (process.getuid?.() === 0 && canRun("/usr/bin/apt-get")) {
    console.log("Installing Chromium…");
    await run("apt-get", ["update"]);
    // The fonts match those of a phone and include Japanese characters.
    await run("apt-get", [
      "install",
      "-y",
      "--no-install-recommends",
      "chromium",
      "fonts-noto-cjk",
      "fonts-roboto-unhinted",
    ]);
  }
  return (
    onPath() ??
    stop("The browser tests need Chromium: install it, or name its program in the setting CHROMIUM.")
  );
}
