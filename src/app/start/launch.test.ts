import { beforeEach, expect, it, vi } from "vitest";

import { createTestStore } from "@/store/testing";

const log: string[] = [];
let app = createTestStore();
vi.mock("../setUp", () => ({ setUp: () => app }));
vi.mock("./startup", () => ({ startup: vi.fn() }));
vi.mock("./retryableDispatch", () => ({
  retryableDispatch: async () => void log.push("start"),
}));

const show = () => void log.push("show");
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

beforeEach(() => {
  vi.resetModules();
  vi.unstubAllGlobals();
  app = createTestStore();
  log.length = 0;
});

it("a browser starts before it shows the views, whose gate then takes that start", async () => {
  vi.stubGlobal("document", {});
  const { launch, start } = await import("./launch");
  launch(show);
  await settle();
  expect(log).toEqual([]);
  await app.start();
  await settle();
  expect(log).toEqual(["start", "show"]);
  await start();
  expect(log).toEqual(["start", "show"]);
});

it("a phone shows the views at once, and starts again each time they are opened", async () => {
  const { launch, start } = await import("./launch");
  launch(show);
  await app.start();
  await settle();
  expect(log).toEqual(["show"]);
  await start();
  await start();
  expect(log).toEqual(["show", "start", "start"]);
});
