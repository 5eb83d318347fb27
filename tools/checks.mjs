import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

import { installed, quiet, run } from "./run.mjs";

const plain = (name, command, ...args) => ({
  name,
  async run() {
    const { ok, output } = await run(installed(command), args);
    return { ok, output, passed: ok ? 1 : 0, failed: ok ? 0 : 1 };
  },
});

/** Counts what a test runner ran; a run without a result counts as one failure. */
const counted = (name, runner, args, env = {}) => ({
  name,
  async run() {
    const folder = mkdtempSync(join(tmpdir(), "tests-"));
    const file = join(folder, "result.json");
    const { ok, output } = await run(installed(runner), [...args, `--outputFile=${file}`], {
      env: { ...quiet, ...env },
    });
    try {
      const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(file, "utf8"));
      return { ok, output, passed: numPassedTests, failed: ok ? 0 : Math.max(numFailedTests, 1) };
    } catch {
      return { ok: false, output, passed: 0, failed: 1 };
    } finally {
      rmSync(folder, { recursive: true, force: true });
    }
  },
});

const vitest = (name, project, env) =>
  counted(name, "vitest", ["run", "--project", project, "--reporter=default", "--reporter=json"], env);

export const quick = [
  plain("format", "oxfmt", "--check", "."),
  plain("lint", "oxlint", "-c", "oxlint.config.mjs", "--deny-warnings"),
  plain("types", "tsc", "--noEmit"),
  plain("types of the phone halves", "tsc", "-p", "tsconfig.native.json", "--noEmit"),
  vitest("unit tests", "unit*"),
];

export const bundles = plain(
  "bundles for Android and iOS",
  "expo",
  ..."export -p android -p ios --output-dir dist/phones".split(" "),
);

export const prebuild = vitest("projects for Android and iOS", "prebuild");

export const phones = counted("phone tests", "jest", ["--json"]);

export const browser = (chromium) => vitest("browser tests", "browser", { CHROMIUM: chromium });

/** Runs one check and prints its result. The check's output is printed only when it failed. */
export async function report(check) {
  const start = Date.now();
  const result = await check.run();
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${result.ok ? "✓" : "✗"} ${check.name} (${seconds} s)`);
  if (!result.ok) console.log(result.output);
  return result;
}

export function finish(results) {
  const sum = (key) => results.reduce((total, result) => total + result[key], 0);
  const failed = sum("failed");
  console.log(`\n${sum("passed")} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}
