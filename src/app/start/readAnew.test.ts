import { beforeEach, expect, it, vi } from "vitest";

import { set } from "@/platform/recorder";

import { readAnewAfter } from "./readAnew";

const read = vi.hoisted(() => vi.fn<() => Promise<void>>());
vi.mock("./startup", () => ({ prepareAccountDataIfNeed: () => read }));

const lost = { kind: "HttpFailure", isUnanswered: true, verb: "POST", path: "/1/homes/{home}" };

beforeEach(() => {
  read.mockReset().mockResolvedValue();
  set("appState", "active");
  vi.spyOn(console, "warn").mockImplementation(() => {});
});

it.each([
  ["a write without a reply", {}, 1],
  ["a write to what is gone", { isUnanswered: false, status: 404 }, 1],
  ["a refusal", { isUnanswered: false, status: 400 }, 0],
  ["a question", { verb: "GET" }, 0],
  ["what the Energy tab keeps asking", { path: "/1/devices/{hub}/electricity/energy_flow" }, 0],
])("after %s", (_, report, times) => {
  readAnewAfter({ ...lost, ...report });
  expect(read).toHaveBeenCalledTimes(times);
});

it("leaves the reading to the return when the application isn't in front", () => {
  set("appState", "background");
  readAnewAfter(lost);
  expect(read).not.toHaveBeenCalled();
});

it("reads once more when the network is back, however much was lost meanwhile", async () => {
  read.mockRejectedValue(new Error("no network"));
  for (const _ of [1, 2]) readAnewAfter(lost);
  await vi.waitFor(() => expect(console.warn).toHaveBeenCalledTimes(2));
  read.mockResolvedValue();
  for (const _ of [1, 2]) set("network", { isConnected: true, isInternetReachable: true });
  expect(read).toHaveBeenCalledTimes(3);
});
