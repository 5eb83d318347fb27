// Only the phone tests run in Jest, because no other runner resolves the `.native` files.
const { readdirSync } = require("node:fs");

const SUPPORT = "tests/phone/support";

// The households live in Japan.
process.env.TZ = "Asia/Tokyo";

/** These packages are published untranspiled, so Jest has to transform them. */
const UNBUILT =
  "react-native|@react-native|expo|@expo|@react-navigation|standard-navigation|lottie-react-native|@sentry/react-native|@noble|d3-|internmap|immer|react-redux|@reduxjs";

function project(platform) {
  const { watchPlugins: _, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  const babel = {
    configFile: `${__dirname}/${SUPPORT}/babel.config.js`,
    // Metro calls Babel with these options, which turn the React compiler on.
    caller: { name: "metro", bundler: "jest", platform, engine: "hermes", supportsReactCompiler: true },
  };
  return {
    ...preset,
    displayName: platform,
    roots: ["<rootDir>/src", "<rootDir>/tests/phone"],
    testMatch: ["<rootDir>/tests/phone/**/*.phone.{ts,tsx}"],
    testEnvironment: `<rootDir>/${SUPPORT}/environment.js`,
    setupFiles: [...preset.setupFiles, "react-native-gesture-handler/jestSetup"],
    setupFilesAfterEnv: [
      ...readdirSync(`${__dirname}/${SUPPORT}/native`).map((name) => `<rootDir>/${SUPPORT}/native/${name}`),
      `<rootDir>/${SUPPORT}/engine.ts`,
    ],
    moduleNameMapper: { ...preset.moduleNameMapper, "^@/(.*)$": "<rootDir>/src/$1" },
    transform: {
      ...preset.transform,
      "\\.[jt]sx?$": ["babel-jest", babel],
      "\\.mjs$": ["babel-jest", babel],
    },
    transformIgnorePatterns: [`/node_modules/(?!${UNBUILT})`, "/node_modules/@react-native/babel-preset/"],
  };
}

// The tests' own waits give up by themselves, however slow the machine is, so the time-out only ends a hang.
module.exports = { projects: [project("ios"), project("android")], testTimeout: 600_000, maxWorkers: 4 };
