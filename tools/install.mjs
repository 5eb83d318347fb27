import { createHash } from "node:crypto";
import { readFileSync, writeFileSync } from "node:fs";

import { provideLicenses } from "./collectLicenses.mjs";
import { root, run, stop } from "./run.mjs";

const STAMP = `${root}node_modules/.installed`;
/** React Native runs on these lines of Node, each from this release on, and on all that came later. */
const OLDEST = ["20.19.4", "22.13.0", "24.3.0"];

const read = (path) => {
  try {
    return readFileSync(path, "utf8");
  } catch {
    return "";
  }
};

const lineOf = (version) => Number.parseInt(version, 10);

export function runsOn(version) {
  const oldest = OLDEST.find((release) => lineOf(release) === lineOf(version));
  if (!oldest) return lineOf(version) > lineOf(OLDEST.at(-1));
  return version.localeCompare(oldest, "en", { numeric: true }) >= 0;
}

function checkNode() {
  const { node } = process.versions;
  if (!runsOn(node))
    stop(`This needs Node ${OLDEST.join(", ")} or later, but not 21 or 23; here is ${node}.`);
}

const lockNow = () =>
  createHash("sha256")
    .update(read(`${root}package-lock.json`))
    .digest("hex");

/** Remembers the lock file that the packages were installed from, so that no command installs them again. */
export const rememberInstallation = () => writeFileSync(STAMP, lockNow());

async function installPackages() {
  if (read(STAMP) === lockNow()) return;
  console.log("Installing packages…");
  const { ok, output } = await run("npm", ["ci", "--no-audit", "--no-fund"]);
  if (!ok) {
    const unreachable = /ENOTFOUND|ECONNREFUSED|ETIMEDOUT|EAI_AGAIN|ECONNRESET/.test(output);
    if (unreachable) stop("The package registry can't be reached: check the network and the npm settings.");
    stop(`The packages could not be installed.\n${output}`);
  }
  // Some people let npm run no scripts, which would do this.
  rememberInstallation();
}

export async function install() {
  checkNode();
  await installPackages();
  provideLicenses();
}
