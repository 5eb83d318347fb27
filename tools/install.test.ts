import { readFileSync } from "node:fs";

import { expect, it } from "vitest";

import { runsOn } from "./install.mjs";

const enginesOf = (manifest: string) => JSON.parse(readFileSync(manifest, "utf8")).engines;

it.each([
  ["18.20.8", false],
  ["20.9.0", false],
  ["20.19.3", false],
  ["20.19.4", true],
  ["20.20.0", true],
  ["21.7.3", false],
  ["22.12.0", false],
  ["22.13.0", true],
  ["23.11.1", false],
  ["24.2.0", false],
  ["24.10.0", true],
  ["25.0.0", true],
])("knows whether it runs on Node %s: %s", (version, expected) => {
  expect(runsOn(version)).toBe(expected);
});

it("asks for the releases of Node that React Native asks for", () => {
  expect(enginesOf("package.json")).toEqual(enginesOf("node_modules/react-native/package.json"));
});
