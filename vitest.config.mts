import { fileURLToPath } from "node:url";

import { defineConfig } from "vitest/config";

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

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
    projects: [
      {
        extends: true,
        test: {
          name: "unit",
          include: ["{src,simulator,tools}/**/*.test.{ts,tsx}"],
          env: { TZ: "Asia/Tokyo" },
          server: { deps: { inline: [/react-native/, /@react-navigation/, /expo/] } },
        },
      },
      {
        extends: true,
        test: { name: "prebuild", include: ["tests/prebuild/*.spec.ts"], hookTimeout: 120_000 },
      },
      {
        extends: true,
        test: {
          name: "browser",
          include: ["tests/browser/**/*.spec.ts"],
          testTimeout: 120_000,
          // A loaded machine needs more than the usual second to come to a state.
          expect: { poll: { timeout: 15_000 } },
          hookTimeout: 60_000,
          maxWorkers: 4,
          // A few journeys still race with the screen on a busy machine. `npm test` names each that ran twice.
          retry: 1,
        },
      },
    ],
  },
});
