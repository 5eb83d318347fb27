import { beforeEach, expect, it, vi } from "vitest";

import { APIClientUnknownError } from "@/api/errors";
import { showAlertNow } from "@/platform/alert";
import { set } from "@/platform/recorder";
import { setupReducer } from "@/setup/state/reducers";
import { Actions } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { store } from "@/store/store";
import { loginDone } from "@/store/testing";

import { retryableDispatch } from "./retryableDispatch";

vi.mock("@/api/statusPage", () => ({ getTaveloServerStatus: async () => "operational" }));
vi.mock("@/platform/alert", () => ({ showAlertNow: vi.fn(), Alert: {} }));

const NONE = 2;
const CELLULAR = 3;
const WIFI = 4;
const refresh = vi.fn<() => Promise<void>>();
const run = () => retryableDispatch(() => refresh(), { message: "test" });
const login = (access_token: string) => store.dispatch(loginDone(access_token));
/** This waits longer than the status page takes to answer. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

store.replaceReducer(createRootReducer({ ...stillFeatures, setup: setupReducer }));

beforeEach(() => {
  vi.resetAllMocks();
  refresh.mockResolvedValue();
  login("token");
  store.dispatch(Actions.ConnectedToOvra({ connected: false }));
});

it.each([
  ["a network without a reply", new APIClientUnknownError(0, CELLULAR, true, true), /Network Error\ncode: /],
  ["the cloud's own words", new Error("Try later"), /^Try later$/],
  ["no words", new Error(""), /^Network Error$/],
])("%s: tells the failure, and runs again when asked to", async (_, failure, message) => {
  refresh.mockRejectedValueOnce(failure);
  await run();
  await settle();
  const [, shown, buttons, options] = vi.mocked(showAlertNow).mock.lastCall!;
  expect(shown).toMatch(message);
  expect(options).toEqual({ cancelable: false });
  buttons?.[0]?.onPress?.();
  expect(refresh).toHaveBeenCalledTimes(2);
});

it.each([
  ["no network", new APIClientUnknownError(0, NONE, false, false)],
  ["a Wi-Fi without internet", new APIClientUnknownError(0, WIFI, true, false)],
  ["a hub's Wi-Fi beside a mobile network", new APIClientUnknownError(0, WIFI, true, true), true],
])("%s: says nothing, and makes up for it once there is internet", async (_, failure, connected = false) => {
  store.dispatch(Actions.ConnectedToOvra({ connected }));
  refresh.mockRejectedValueOnce(failure);
  await run();
  set("network", { isConnected: true, isInternetReachable: false });
  expect(refresh).toHaveBeenCalledOnce();
  set("network", { isConnected: true });
  set("network", { isConnected: true });
  await settle();
  expect(refresh).toHaveBeenCalledTimes(2);
  expect(showAlertNow).not.toHaveBeenCalled();
});

it.each([
  ["a newer run has begun", () => void run()],
  ["somebody else has logged in", () => void login("other")],
  ["the user is leaving", () => void store.dispatch({ type: ActionType.Logout })],
])("%s: the old failure is nobody's business", async (_, meanwhile) => {
  let fail = (_failure: Error) => {};
  refresh.mockReturnValueOnce(new Promise((_resolve, reject) => (fail = reject)));
  const old = run();
  meanwhile();
  fail(new Error("timeout"));
  await old;
  await settle();
  expect(showAlertNow).not.toHaveBeenCalled();
  store.dispatch({ type: ActionType.Reset });
});
