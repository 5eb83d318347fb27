import { readdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

import { defineConfig } from "vitest/config";

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

const unitTests = ["src", "simulator", "tools"].flatMap((folder) =>
  readdirSync(at(folder), { recursive: true, encoding: "utf8" })
    .filter((file) => /\.test\.tsx?$/.test(file))
    .map((file) => `${folder}/${file}`),
);

/** These tests replace modules or globals, or change what all share, so each needs an environment of its own. */
const ALONE =
  /vi\.(mock|stubGlobal)\(|@vitest-environment|platform\/recorder|setServices|makeReady|store\/store"|(phone|i18n)\.\w+ = /;
const isolated = unitTests.filter((file) => ALONE.test(readFileSync(at(file), "utf8")));

const unit = {
  env: { TZ: "Asia/Tokyo" },
  testTimeout: 30_000,
  // A worker may end before it has handed its last lines over, which fails the run.
  disableConsoleIntercept: true,
  server: { deps: { inline: [/react-native/, /@react-navigation/, /expo/] } },
};

export default defineConfig({
  resolve: {
    alias: [
      { find: /^@\//, replacement: `${at("./src")}/` },
      { find: /^react-native$/, replacement: "react-native-web" },
    ],
    extensions: [".web.tsx", ".web.ts", ".tsx", ".ts", ".web.js", ".mjs", ".js", ".json"],
    mainFields: ["browser", "module", "main"],
  },
  define: { __DEV__: "true" },
  test: {
    // Transformed sources are kept between runs, so that a check takes seconds.
    experimental: { fsModuleCache: true },
    // A loaded machine needs more than the usual second to reach a state.
    expect: { poll: { timeout: 30_000 } },
    projects: [
      {
        extends: true,
        // Importing is nine tenths of the work, so the files of a worker share what they import.
        test: {
          ...unit,
          name: "unit",
          include: unitTests,
          exclude: isolated,
          isolate: false,
          setupFiles: ["tests/unit/restoreSpies.ts"],
        },
      },
      {
        extends: true,
        test: { ...unit, name: "unit, isolated", include: isolated },
      },
      {
        extends: true,
        test: {
          name: "prebuild",
          include: ["tests/prebuild/*.spec.ts"],
          testTimeout: 60_000,
          hookTimeout: 120_000,
        },
      },
      {
        extends: true,
        test: {
          name: "browser",
          include: ["tests/browser/**/*.spec.ts"],
          setupFiles: ["tests/browser/support/fixDate.ts"],
          testTimeout: 120_000,
          hookTimeout: 60_000,
          // A project's own number would win over the one on the command line.
          ...(!process.argv.some((word) => word.startsWith("--maxWorkers")) && { maxWorkers: 4 }),
        },
      },
    ],
  },
});
