import { configureStore, Tuple } from "@reduxjs/toolkit";
import { afterEach, expect, it, vi } from "vitest";

import { client } from "@/api/client";
import { APIClientUnknownError } from "@/api/errors";
import { bleMacroReducer } from "@/appliance_control/state";
import { execBleMacroSesame5, scanBleMacroSesameBot } from "@/appliance_control/state/bleMacroCommands";
import { set } from "@/platform/recorder";
import { Actions } from "@/store/action";
import { WrappedError } from "@/store/actions/failures";
import { createFakeClock } from "@/store/flow/testing";
import { createRootReducer, stillFeatures } from "@/store/rootReducer";
import { services } from "@/store/services";
import { thunks } from "@/store/thunks";

import { runHubCommand } from "./runHubCommand";

afterEach(() => vi.restoreAllMocks());

const createStore = () =>
  configureStore({
    reducer: createRootReducer({ ...stillFeatures, bleMacro: bleMacroReducer }),
    middleware: () => new Tuple(thunks(services)),
  });

function comeBack() {
  set("appState", "background");
  set("appState", "active");
}

const silence = new APIClientUnknownError(0, 0, true, true, true);

const settled = () => new Promise((resolve) => setTimeout(resolve));

const step = (tracking_id: string, phase: number) =>
  Actions.BleMacroSesame5ExecRes({
    execResSesame5: { type: "ble_macro.sesame5.exec.res", payload: { metadata: { tracking_id, phase } } },
  });

it.each<[string, (string | number)[], string[]]>([
  ["ends with its result", ["reply", 29_999, "result", 60_000], ["accepted", "result"]],
  ["counts its time from the reply", [20_000, "reply", 29_999], ["accepted"]],
  [
    "times out, and still hears a late result",
    ["reply", 30_000, "result"],
    ["accepted", "timeout", "result"],
  ],
  ["starts no time-out when the result came first", ["result", "reply", 60_000], ["result", "accepted"]],
  ["has succeeded when only the reply was lost", ["result", "failure"], ["result"]],
  ["fails without a time-out", ["failure", 60_000], ["failure"]],
  ["has succeeded when a result follows the silence", ["silence", 24_999, "result", 60_000], ["result"]],
  ["counts a silence from the tap", [15_000, "silence", 9_999, "step", 1], ["failure"]],
  ["fails at once when it never left the phone", ["unsent"], ["failure"]],
  [
    "waits on through steps and others' results",
    ["reply", "step", "foreign", 30_000],
    ["accepted", "timeout"],
  ],
  ["hears each result once", ["reply", "result", "foreign", "result"], ["accepted", "result", "result"]],
  ["is silent once stopped", ["reply", "stop", 60_000, "result"], ["accepted"]],
  ["ends with the return to the application", ["reply", "return", 60_000, "return"], ["accepted", "return"]],
  ["ends with the return also before its reply", ["return", "silence", 60_000], ["return"]],
  ["hears a result after the return", ["reply", "return", "result"], ["accepted", "return", "result"]],
  ["has no use for the return after its result", ["reply", "result", "return"], ["accepted", "result"]],
  ["starts nothing when stopped before the reply", ["stop", "reply", 60_000], []],
  ["tells no failure when stopped before it", ["stop", "failure"], []],
])("a hub command %s", async (_, course, expected) => {
  const [store, clock, heard] = [createStore(), createFakeClock(), [] as string[]];
  const acts: Record<string, () => unknown> = {
    foreign: () => store.dispatch(step("another", 3)),
    return: comeBack,
  };
  vi.spyOn(client, "PostBleMacroExecSesame5").mockImplementation((_lock, trackingId) => {
    acts.step = () => store.dispatch(step(trackingId as string, 1));
    acts.result = () => store.dispatch(step(trackingId as string, 3));
    return new Promise((resolve, reject) => {
      acts.reply = () => resolve(undefined);
      acts.failure = () => reject(new Error("no network"));
      acts.silence = () => reject(silence);
      acts.unsent = () => reject(new APIClientUnknownError(0, 0, true, false, true, true));
    });
  });
  acts.stop = runHubCommand(
    store,
    {
      kind: "sesame5",
      send: (trackingId) => execBleMacroSesame5("lock", trackingId, "login"),
      isOutcome: ({ metadata }) => metadata?.phase === 3,
      onAccepted: () => heard.push("accepted"),
      onResult: () => heard.push("result"),
      onTimeout: () => heard.push("timeout"),
      onReturn: () => heard.push("return"),
      onFailure: (error) => heard.push(error instanceof WrappedError ? "failure" : "an unwrapped failure"),
    },
    clock,
  );
  for (const act of course) {
    if (typeof act === "number") clock.pass(act);
    else acts[act]!();
    await settled();
  }
  expect(heard).toEqual(expected);
});

it.each([
  ["", async () => undefined],
  [", also without an answer", () => Promise.reject(silence)],
])("gives a scan 20 s from its newest start%s, and clears only its family's results", async (_, reply) => {
  const [store, clock, onEnd] = [createStore(), createFakeClock(), vi.fn()];
  vi.spyOn(client, "PostBleMacroScanSesameBot").mockImplementation(reply);
  store.dispatch(step("earlier", 3));
  store.dispatch(Actions.BleMacroScanRes({ scanRes: { type: "ble_macro.scan.res", payload: {} } }));

  const send = (trackingId: string) => scanBleMacroSesameBot({ id: "hub" }, trackingId, "bot");
  const endings = { onResult() {}, onTimeout: onEnd, onFailure: onEnd, onReturn: "sendAgain" } as const;
  const stop = runHubCommand(store, { kind: "scan", send, ...endings }, clock);
  expect(store.getState().bleMacro).toMatchObject({ scanRes: undefined, sesame5ExecRes: { length: 1 } });
  await settled();
  clock.pass(15_000);
  store.dispatch(Actions.StreamOpened());
  await settled();
  clock.pass(15_000);
  expect(onEnd).not.toHaveBeenCalled();
  clock.pass(5000);
  store.dispatch(Actions.StreamOpened());
  expect(onEnd).toHaveBeenCalledOnce();
  const { calls } = vi.mocked(client.PostBleMacroScanSesameBot).mock;
  expect(calls).toHaveLength(2);
  expect(calls[0]).toEqual(calls[1]);
  stop();
});
