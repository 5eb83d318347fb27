import { beforeEach, expect, it, onTestFinished, vi } from "vitest";

import { APIClientUnsuccessfulResponseError } from "@/api/errors";
import { set } from "@/platform/recorder";
import { ActionType } from "@/store/actionTypes";
import { store } from "@/store/store";
import { loginDone } from "@/store/testing";

import { readAnewAfter } from "./readAnew";

const read = vi.hoisted(() => vi.fn<() => Promise<void>>());
vi.mock("./startup", () => ({ prepareAccountDataIfNeed: () => read }));

const READING = "/1/appliances/{appliance}/echonetlite/get";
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
  ["a reading of an appliance", { path: READING }, 0],
  ["a reading of an appliance that is gone", { path: READING, isUnanswered: false, status: 404 }, 1],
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
  await new Promise((resolve) => setTimeout(resolve));
  expect(read).toHaveBeenCalledTimes(3);
});

it("doesn't repeat what the cloud refuses", async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  read.mockRejectedValue(new APIClientUnsuccessfulResponseError("", "no", 1, 400, "", ""));
  readAnewAfter(lost);
  await vi.advanceTimersByTimeAsync(600_000);
  expect(read).toHaveBeenCalledOnce();
});

it.each([
  ["the user looks at another application", () => set("appState", "background")],
  ["the user logs out", () => store.dispatch({ type: ActionType.Logout })],
])("tries again by itself, ever more rarely, until %s", async (_, leave) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  store.dispatch(loginDone("token"));
  read.mockRejectedValue(new Error("no network"));
  readAnewAfter(lost);
  const triesAfter = async (seconds: number) => {
    await vi.advanceTimersByTimeAsync(seconds * 1000);
    return read.mock.calls.length;
  };
  expect([await triesAfter(4), await triesAfter(2), await triesAfter(8), await triesAfter(2)]).toEqual([
    1, 2, 2, 3,
  ]);
  expect(await triesAfter(600)).toBeGreaterThan(11);
  const tries = read.mock.calls.length;
  leave();
  await triesAfter(120);
  set("appState", "active");
  expect(await triesAfter(120)).toBe(tries);
});
