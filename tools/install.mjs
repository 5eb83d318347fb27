import { createHash } from "node:crypto";
import { readFileSync, writeFileSync } from "node:fs";

import { provideLicenses } from "./collectLicenses.mjs";
import { root, run, stop } from "./run.mjs";

const STAMP = `${root}node_modules/.installed`;
const OLDEST = [20, 19];

const read = (path) => {
  try {
    return readFileSync(path, "utf8");
  } catch {
    return "";
  }
};

function checkNode() {
  const [major, minor] = process.versions.node.split(".").map(Number);
  if (major < OLDEST[0] || (major === OLDEST[0] && minor < OLDEST[1]))
    stop(`This needs Node ${OLDEST.join(".")} or later; here is ${process.versions.node}.`);
}

/** Installs the packages when the lock file is not the one that they were installed from. */
async function installPackages() {
  const lock = createHash("sha256")
    .update(read(`${root}package-lock.json`))
    .digest("hex");
  if (read(STAMP) === lock) return;
  console.log("Installing packages…");
  const { ok, output } = await run("npm", ["ci", "--no-audit", "--no-fund"]);
  if (!ok) {
    const unreachable = /ENOTFOUND|ECONNREFUSED|ETIMEDOUT|EAI_AGAIN|ECONNRESET/.test(output);
    if (unreachable) stop("The package registry can't be reached: check the network and the npm settings.");
    stop(`The packages could not be installed.\n${output}`);
  }
  writeFileSync(STAMP, lock);
}

export async function install() {
  checkNode();
  await installPackages();
  provideLicenses();
}
