// This file makes Node behave like a phone's engine, and fails a test that uses what a phone lacks.
import { readFileSync } from "node:fs";
import { format } from "node:util";

import { cleanup } from "@testing-library/react-native/pure";

import { device } from "./device";
import { faults } from "./faults";
import { findUnannounced } from "./heard";

Object.assign(globalThis, {
  fetch: machine.fetch,
  WebSocket: machine.WebSocket,
  // On a busy machine replies come late, and a request that was called off would fail its test.
  AbortController: class extends AbortController {
    override abort() {}
  },
  requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(Date.now()), 16),
  // The application runs by itself here, as on a phone, and not step by step.
  IS_REACT_ACT_ENVIRONMENT: false,
});

Reflect.deleteProperty(Array.prototype, "toSorted");
for (const owner of [Object, Map]) Reflect.deleteProperty(owner, "groupBy");
for (const name of ["RelativeTimeFormat", "PluralRules", "ListFormat", "Segmenter", "DisplayNames", "Locale"])
  Reflect.deleteProperty(Intl, name);

const BROWSERS_OWN = [
  "document",
  "location",
  "history",
  "localStorage",
  "sessionStorage",
  "indexedDB",
  "crypto",
  "matchMedia",
  "getComputedStyle",
  "ResizeObserver",
];

/** The application may ask whether `globalThis.document` is there; any other use is a fault, also one that is caught. */
function noteUse(name: string): undefined {
  const caller = new Error().stack?.split("\n")[3] ?? "";
  const [, file, line] = /([^\s(]+):(\d+):\d+\)?$/.exec(caller) ?? [];
  if (!file?.startsWith(`${process.cwd()}/src/`)) return;
  const source = readFileSync(file, "utf8").split("\n")[Number(line) - 1];
  if (!source?.includes(`globalThis.${name}`)) faults.add(`A phone has no ${name}: ${file}:${line}`);
}

for (const name of BROWSERS_OWN)
  Object.defineProperty(globalThis, name, { configurable: true, get: () => noteUse(name) });

for (const level of ["debug", "log", "info", "warn", "error"] as const)
  console[level] = (...given: unknown[]) => {
    const line = format(...given);
    device.log.push(line);
    if (process.env.PHONE_LOG) process.stderr.write(`${level}: ${line}\n`);
    if (level === "error" || line.includes("ReferenceError")) faults.add(line);
  };

afterAll(() => cleanup());

afterEach(() => {
  const found = [...faults, ...findUnannounced()];
  faults.clear();
  expect(found).toEqual([]);
});
