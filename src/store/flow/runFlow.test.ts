/*
 * Checks the order in which `runFlow` delivers events and carries out effects, and how its timers
 * behave. The first tests play the `echo` flow against a fake clock: an "order" makes it emit
 * given effects, and every other event comes back as a "told" effect, so the list of effects is a
 * log of what the flow received. The last test calls `runFlow` directly, because it needs effects
 * that change the store while a step is still running.
 */
import { describe, expect, it } from "vitest";

import type { RootState } from "../rootState";
import { type Flow, startTimer, stopTimer, stopTimers, type TimerEffect } from "./flow";
import { runFlow } from "./runFlow";
import { createFakeClock, playFlow } from "./testing";

type Told = { type: "told"; what: string };
type Order = { type: "order"; effects: (Told | TimerEffect)[] };

/** This flow emits the effects that it is ordered to, and reports every other event that it gets. */
const echo: Flow<null, { count: number }, Order, Told> = {
  select: (root) => root as unknown as { count: number },
  step(_, event, { previous, next }) {
    if (event.type === "order") return { effects: event.effects };
    const change = `${previous.count} to ${next.count}`;
    const what = event.type === "timer" ? event.name : event.type === "changed" ? change : event.type;
    return { effects: [{ type: "told", what }] };
  },
};

describe("the timers of a flow", () => {
  // In a script, a number lets that many milliseconds pass, "close" ends the flow, and anything
  // else is a timer effect to order. In the row that starts anew, 120 ms pass in all, but only 60
  // since the second start, so nothing fires.
  it.each<[string, (TimerEffect | number | "close")[], string[]]>([
    ["waits its delay out", [startTimer("a", 100), 99], []],
    ["fires once", [startTimer("a", 100), 1000], ["a"]],
    ["fire by their times", [startTimer("a", 200), startTimer("b", 100), 200], ["b", "a"]],
    ["starts anew under the same name", [startTimer("a", 100), 60, startTimer("a", 100), 60], []],
    ["stops one by its name", [startTimer("a", 100), startTimer("b", 100), stopTimer("a"), 100], ["b"]],
    ["stops all", [startTimer("a", 100), startTimer("b", 100), stopTimers, 100], []],
    ["end with the flow", [startTimer("a", 100), "close", startTimer("b", 1), 100], ["closed"]],
  ])("%s", (_, script, told) => {
    const flow = playFlow(echo, null, { count: 0 });
    for (const line of script) {
      if (line === "close") flow.close();
      else if (typeof line === "number") flow.pass(line);
      else flow.send({ type: "order", effects: [line] });
    }
    expect(flow.effects().map(({ what }) => what)).toEqual(["opened", ...told]);
  });
});

it("does not count the time in which the phone slept", () => {
  const flow = playFlow(echo, null, { count: 0 });
  flow.send({ type: "order", effects: [startTimer("a", 60_000)] });
  flow.sleep(600_000);
  flow.pass(54_999);
  // The one effect is the report of "opened". Reading empties the list, so the next read shows the
  // timer alone.
  expect(flow.effects()).toHaveLength(1);
  flow.pass(1);
  expect(flow.effects()).toEqual([{ type: "told", what: "a" }]);
});

it("sees each change that its own effects cause, in order, after the step that caused them", () => {
  let count = 0;
  let notify = () => {};
  const told: string[] = [];
  const flow = runFlow(echo, null, {
    store: { getState: () => ({ count }) as unknown as RootState, subscribe: (next) => (notify = next) },
    clock: createFakeClock(),
    perform({ what }) {
      told.push(what);
      if (what === "raise") count += 1;
      // This notifies after every effect, yet "0 to 1" brings no further event, because the count
      // is the same as before.
      notify();
    },
  });
  const raise: Told = { type: "told", what: "raise" };
  flow.send({ type: "order", effects: [raise, raise] });
  // Both raises run before either change is stepped, and each change keeps its own pair of counts.
  expect(told).toEqual(["opened", "raise", "raise", "0 to 1", "1 to 2"]);
});
