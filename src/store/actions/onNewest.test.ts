import { expect, it, vi } from "vitest";

import { set } from "@/platform/recorder";

import { createTestStore } from "../testing";
import { onNewest } from "./onNewest";

const never = new Promise<void>(() => {});

it.each([
  ["at once after an answer", async () => {}, 0],
  ["at once after a failure", () => Promise.reject(new Error("offline")), 0],
  ["after 3 s without an answer", () => never, 3000],
  [
    "as soon as the phone is put away, because its timers then stop",
    () => {
      setTimeout(() => set("appState", "background"), 400);
      return never;
    },
    400,
  ],
])("writes %s", async (_, fetch, delay) => {
  vi.useFakeTimers();
  set("appState", "active");
  vi.spyOn(console, "log").mockImplementation(() => {});
  const write = vi.fn(async () => "written");
  const written = createTestStore({}).store.dispatch(
    onNewest(
      () => fetch,
      () => write,
    ),
  );
  await vi.advanceTimersByTimeAsync(Math.max(0, delay - 1));
  expect(write).toHaveBeenCalledTimes(delay ? 0 : 1);
  await vi.advanceTimersByTimeAsync(1);
  await expect(written).resolves.toBe("written");
  vi.useRealTimers();
  vi.restoreAllMocks();
});
