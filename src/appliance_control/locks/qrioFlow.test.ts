/*
 * Plays events, store changes and passing time into `qrioFlow`, then compares what the screen
 * would show and which troubles it would tell. The helpers bring a flow to a known point: `open`
 * to a first reading, and `unlocking` to a command just sent. Most of the cases concern order,
 * because the reply to a request, the result of the command, a new reading and the time-out can
 * overtake one another.
 */
import { expect, it } from "vitest";

import { APIClientUnknownError } from "@/api/errors";
import { playFlow } from "@/store/flow/testing";

import { statusOf } from "./lockState";
import { qrioFlow } from "./qrioFlow";

/**
 * By default the main lock reports 2, so the door starts as locked.
 */
function open(status: object = { main_lock: 2 }) {
  const flow = playFlow(qrioFlow, { applianceId: "door", reading: 0 }, {});
  // Opening the flow raises `reading` from 0 to 1, so an answer with another number would be
  // ignored here.
  flow.send({ type: "read", reading: 1, status });
  return {
    ...flow,
    // A command under way hides the status, so a test sees the status again only after `operation`
    // is cleared.
    shown: () => flow.state().operation ?? statusOf(flow.state()),
    // This gathers troubles and codes but leaves out `tellFailure`, which a test must look for by
    // its type.
    told: () =>
      flow
        .effects()
        .flatMap((effect) =>
          effect.type === "tell" ? effect.trouble : effect.type === "tellCode" ? effect.code : [],
        ),
    // `members` is spread last, so a case can replace the appliance's id and pose as another door.
    result: (members: object) =>
      flow.see({ control_res: { appliance_id: "door", command_type: "open", ...members } }),
    // The flow compares store values by identity, so the fresh object counts as a new notice
    // although its content is the same.
    notice: () => flow.see({ read_log_res: { appliance_id: "door" } }),
  };
}

/**
 * The tap needs the finished animation before it, since the flow takes no taps until then.
 */
function unlocking() {
  const lock = open();
  lock.send({ type: "animationFinished" });
  lock.send({ type: "tapped", command: "open" });
  return lock;
}

// A `sub_lock` of 0 or undefined counts as absent. One 2 is enough for LOCKED, even beside an
// unknown 3, while UNLOCKED needs a 1 from every lock present.
it.each([
  [1, 1, "CONNECTING to UNLOCKED"],
  [1, 0, "CONNECTING to UNLOCKED"],
  [1, 2, "CONNECTING to LOCKED"],
  [2, 3, "CONNECTING to LOCKED"],
  [3, 1, "CONNECTING"],
  [3, undefined, "CONNECTING"],
])("shows the locks %s and %s as %s", (main_lock, sub_lock, shown) => {
  const lock = open({ main_lock, sub_lock });
  expect([lock.shown(), lock.told()]).toEqual([shown, shown === "CONNECTING" ? ["noState"] : []]);
});

// Code 101 asks for relinking and leaves the operation on show, even when another code comes with
// it. The result for "gate" belongs to another appliance, so the command runs into its time-out.
it.each([
  [{ command_result: "UNLOCKED" }, "UNLOCKED", []],
  [{ command_error: "jammed" }, "CONNECTING to LOCKED", ["jammed"]],
  [{ command_error: "error_invalid_auth_time" }, "CONNECTING to LOCKED", ["staleKey"]],
  [{ errors: [{ code: 5 }, { code: 7 }] }, "CONNECTING to LOCKED", ["42005,42007"]],
  [{ errors: [{ code: 5 }, { code: 101 }] }, "lock to unlock", ["relink"]],
  [{ command_result: "UNLOCKED", appliance_id: "gate" }, "CONNECTING to LOCKED", ["timeout"]],
])("ends a command that gets %j, before or after the reply", (result, shown, told) => {
  // In the early round, "accepted" must not start the timer again, or the 40 seconds below would
  // add a "timeout" to what was told.
  for (const isEarly of [false, true]) {
    const lock = unlocking();
    if (isEarly) lock.result(result);
    lock.send({ type: "accepted" });
    if (!isEarly) lock.result(result);
    lock.pass(40_000);
    expect([lock.shown(), lock.told()]).toEqual([shown, told]);
  }
});

it("takes no tap before the animation's end, nor during a command", () => {
  // The first tap comes too early and the second is sent. The second "animationFinished" allows
  // taps again, so the last tap is refused because of the operation under way.
  const lock = open();
  for (const type of ["tapped", "animationFinished", "tapped", "animationFinished", "tapped"] as const)
    lock.send({ type, command: "open" } as never);
  expect(lock.effects().filter(({ type }) => type === "send")).toHaveLength(1);
});

it("tells of a failed request once, and only while the result is still missing", () => {
  for (const hasResult of [false, true]) {
    const lock = unlocking();
    if (hasResult) lock.result({ command_result: "UNLOCKED" });
    lock.send({ type: "notAccepted", error: new APIClientUnknownError(0, 0, true, false, true, true) });
    // The time runs past both time-outs, which shows that the failure stopped the timer and no
    // "timeout" follows.
    lock.pass(60_000);
    const told = lock.effects().flatMap(({ type }) => (type.startsWith("tell") ? type : []));
    expect([lock.shown(), told]).toEqual(
      hasResult ? ["UNLOCKED", []] : ["CONNECTING to LOCKED", ["tellFailure"]],
    );
  }
});

it.each([
  ["its result", "UNLOCKED", { command_result: "UNLOCKED" }],
  ["the time-out", "CONNECTING to LOCKED", undefined],
])("waits for %s when nobody has answered the request", (_, shown, result) => {
  const lock = unlocking();
  // The unanswered failure leaves the timer of the tap running: 15,000 + 9,999 + 1 makes 25,000
  // ms, and the operation is still shown 1 ms before that.
  lock.pass(15_000);
  lock.send({ type: "notAccepted", error: new APIClientUnknownError(0, 0, true, true, true) });
  lock.pass(9_999);
  expect(lock.shown()).toBe("lock to unlock");
  if (result) lock.result(result);
  lock.pass(1);
  expect([lock.shown(), lock.told()]).toEqual([shown, result ? [] : ["timeout"]]);
});

it("never lets an older read undo a result", () => {
  const lock = unlocking();
  // The notice starts read 2, and the result then raises the number to 3, so the answer to read 2
  // no longer counts.
  lock.notice();
  lock.result({ command_result: "UNLOCKED" });
  lock.send({ type: "read", reading: 2, status: { main_lock: 2 } });
  expect(lock.shown()).toBe("UNLOCKED");
});

it("ends a command whose result a read has already shown", () => {
  const lock = unlocking();
  lock.send({ type: "accepted" });
  lock.notice();
  // The reading updates the state but does not end the command. The result does that and stops the
  // timer.
  lock.send({ type: "read", reading: 2, status: { main_lock: 1 } });
  lock.result({ command_result: "UNLOCKED" });
  lock.pass(40_000);
  expect([lock.shown(), lock.told()]).toEqual(["UNLOCKED", []]);
});

it("forgets the state in the background, but not the command's time-out", () => {
  const lock = unlocking();
  lock.send({ type: "accepted" });
  // This clears the state and the operation but keeps `isAwaitingResult` and the timer. No answer
  // to the new read is sent, so the status stays at "CONNECTING".
  lock.send({ type: "foreground" });
  lock.pass(40_000);
  expect([lock.shown(), lock.told()]).toEqual(["CONNECTING", ["timeout"]]);
});
