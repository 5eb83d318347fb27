// @vitest-environment jsdom
import { act } from "react";
import { createRoot, type Root } from "react-dom/client";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";

import type { StreamEvent } from "@/api/stream";
import { set } from "@/platform/recorder";
import { ActionType } from "@/store/actionTypes";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { initialSetupState } from "@/store/rootState";
import { store } from "@/store/store";
import { loginDone } from "@/store/testing";

import { StreamSubscriber } from "./StreamSubscriber";

const streams = vi.hoisted(
  () =>
    [] as { token: string; state: number; backoffEnabled?: boolean; tell: (event: StreamEvent) => void }[],
);
const log = vi.hoisted(() => [] as string[]);

vi.mock("@/api/stream", async (original) => ({
  ...(await original<object>()),
  TaveloStream: class {
    state = 0;
    constructor(
      readonly token: string,
      readonly tell: () => void,
    ) {
      streams.push(this);
    }
    start = () => log.push(`start ${this.token}`);
    stop = () => log.push(`stop ${this.token}`);
  },
}));

vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
store.replaceReducer(
  createRootReducer({
    ...stillFeatures,
    setup: (state = initialSetupState, action) =>
      action.type === ActionType.ConnectedToOvra ? { ...state, connectedToOvra: action.connected } : state,
  }),
);

const login = (access_token: string) => () => store.dispatch(loginDone(access_token));
const appState = (state: string) => () => set("appState", state);
const joinHub = (connectedToOvra: boolean) => () =>
  store.dispatch({ type: ActionType.ConnectedToOvra, connected: connectedToOvra });
const logout = () => store.dispatch({ type: ActionType.Reset });
const online = (isConnected: boolean) => () => set("network", { isConnected });

let root: Root;

beforeEach(async () => {
  logout();
  root = createRoot(document.createElement("div"));
  await act(async () =>
    root.render(
      <Provider store={store}>
        <StreamSubscriber>{null}</StreamSubscriber>
      </Provider>,
    ),
  );
  log.length = 0;
});

test("opens and closes with the login, the application, the hub's access point and the network", async () => {
  const steps: [() => unknown, string[]][] = [
    [appState("background"), []],
    [appState("active"), []],
    [login("a"), ["start a"]],
    [login("b"), ["stop a", "start b"]],
    [appState("inactive"), ["stop b"]],
    [appState("background"), []],
    [online(true), []],
    [appState("active"), ["start b"]],
    [joinHub(true), ["stop b"]],
    [joinHub(false), ["start b"]],
    [joinHub(true), ["stop b"]],
    [appState("background"), []],
    [appState("active"), ["start b"]],
    [online(false), []],
    [online(true), ["stop b", "start b"]],
    [logout, ["stop b"]],
    [joinHub(false), []],
    [login("c"), ["start c"]],
    [() => root.unmount(), ["stop c"]],
    [appState("background"), []],
    [appState("active"), []],
  ];
  for (const [index, [step, expected]] of steps.entries()) {
    log.length = 0;
    await act(async () => void step());
    expect(log, `step ${index}`).toEqual(expected);
  }
});

test("an open stream is left alone, follows the back-off, and is not heard any more once it was stopped", async () => {
  await act(async () => void login("a")());
  const stream = streams.at(-1)!;
  expect(stream.backoffEnabled).toBe(true);
  await act(async () => void store.dispatch({ type: ActionType.StreamBackoff, enabled: false }));
  expect(stream.backoffEnabled).toBe(false);

  stream.state = 1;
  online(true)();
  expect(streams.at(-1)).toBe(stream);

  const scanned = { type: "el.scan.res", payload: {} } as const;
  stream.tell(scanned);
  expect(store.getState().stream.lastScanResponse).toBe(scanned);
  await act(async () => void logout());
  stream.tell(scanned);
  expect(store.getState().stream.lastScanResponse).toBeUndefined();
  await act(async () => root.unmount());
});
