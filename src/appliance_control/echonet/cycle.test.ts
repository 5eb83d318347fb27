import { describe, expect, it, vi } from "vitest";

import { Actions, type AppAction } from "@/store/action";
import { createFakeClock } from "@/store/flow/testing";
import { applianceItem, batteryJson, createTestStore, homeDashboard } from "@/store/testing";

import { CommandWait } from "./CommandWait";
import { ReadLoop } from "./ReadLoop";

describe("a read loop", () => {
  it.each<[string, (string | number)[], number, number]>([
    ["counts its interval from the reply", [9000, "reply", 4999], 1, 0],
    ["reads again and again", ["reply", 5000, "reply", 5000], 3, 0],
    ["ends with a failure", ["failure", 60_000], 1, 1],
    ["outlasts a failure while it is needed", ["need", "failure", 5000, "failure", 5000], 3, 0],
    ["resumes after a failure", ["failure", "resume", "reply", 5000], 3, 1],
    ["does not resume while it runs", ["resume", "reply", "resume"], 1, 0],
    ["never runs twice after a restart", ["restart", "reply", "reply", 5000], 3, 0],
    ["schedules nothing once closed", ["close", "reply", 60_000], 1, 0],
    ["tells nothing and can't be started once closed", ["close", "failure", "restart", "resume"], 1, 0],
  ])("%s", async (_, course, reads, failures) => {
    const clock = createFakeClock();
    const open: { resolve: (value?: unknown) => void; reject: () => void }[] = [];
    const read = vi.fn(() => new Promise((resolve, reject) => open.push({ resolve, reject })));
    const onFailure = vi.fn();
    let isNeeded = false;
    const loop = new ReadLoop({ read, interval: 5000, onFailure, isNeeded: () => isNeeded }, clock);
    loop.restart();
    for (const act of course) {
      if (typeof act === "number") clock.pass(act);
      else if (act === "reply") open.shift()!.resolve();
      else if (act === "failure") open.shift()!.reject();
      else if (act === "need") isNeeded = true;
      else loop[act as "restart" | "resume" | "close"]();
      await new Promise((resolve) => setTimeout(resolve));
    }
    expect([read.mock.calls.length, onFailure.mock.calls.length]).toEqual([reads, failures]);
  });
});

const dashboard = (...controls: ReturnType<typeof applianceItem>[]) => {
  const entry = homeDashboard("one", { controls });
  return Actions.Dashboard({ dashboard: { homes: [entry], home: entry.home } });
};
const reports = (state: Record<string, string | number>) =>
  Actions.EchonetLiteState({ applianceId: "battery", state });
const refusal = (more = {}) =>
  Actions.EchonetLiteSetError({ error: { applianceId: "battery", props: ["mode"], type: "set", ...more } });

describe("a command's wait", () => {
  it.each<[string, (AppAction | number | "cancel" | "pocket")[], string[]]>([
    ["does not count the time in the pocket", ["pocket", reports({ mode: "other" })], ["confirmed"]],
    ["ends with any change of its property", [59_999, reports({ mode: "other" }), 60_000], ["confirmed"]],
    ["goes on through other changes", [reports({ mode: "auto", charge: 11 }), 60_000], ["timeout"]],
    ["sees a refusal that the next answer clears", [refusal(), reports({ charge: 11 }), 60_000], ["refused"]],
    ["ignores another appliance's refusal", [refusal({ applianceId: "heater" })], []],
    ["ignores the refusal of another property", [refusal({ props: ["mode2"] })], []],
    ["ignores the failure of a read", [refusal({ type: "get" })], []],
    ["sees a refusal that replaces another", [refusal({ props: [] }), refusal()], ["refused"]],
    ["takes a removed appliance for no confirmation", [dashboard()], []],
    ["hears nothing after its time-out", [60_000, reports({ mode: "other" })], ["timeout"]],
    ["hears nothing once cancelled", ["cancel", refusal(), 60_000], []],
  ])("%s", (_, course, expected) => {
    const [{ store }, clock, heard] = [createTestStore(), createFakeClock(), [] as string[]];
    store.dispatch(dashboard(applianceItem(batteryJson("battery"))));
    const wait = new CommandWait(
      store,
      { applianceId: "battery", isConfirmed: (before, now) => before.mode !== now.mode, refusable: ["mode"] },
      {
        onConfirmed: () => heard.push("confirmed"),
        onRefused: () => heard.push("refused"),
        onTimeout: () => heard.push("timeout"),
      },
      clock,
    );
    for (const act of course) {
      if (typeof act === "number") clock.pass(act);
      else if (act === "cancel") wait.cancel();
      else if (act === "pocket") clock.sleep(3_600_000);
      else store.dispatch(act);
    }
    expect(heard).toEqual(expected);
  });
});
