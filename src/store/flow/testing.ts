import type { RootState } from "../rootState";
import type { Flow } from "./flow";
import { runFlow } from "./runFlow";

/** This clock moves only when the test advances it. */
export function createFakeClock() {
  let now = 0;
  const pending = new Set<{ at: number; action: () => void }>();
  const due = (end: number) => [...pending].filter(({ at }) => at <= end).sort((a, b) => a.at - b.at);
  return {
    now: () => now,
    after(delay: number, action: () => void) {
      const timer = { at: now + delay, action };
      pending.add(timer);
      return () => void pending.delete(timer);
    },
    pass(milliseconds: number) {
      const end = now + milliseconds;
      for (let [timer] = due(end); timer; [timer] = due(end)) {
        pending.delete(timer);
        now = timer.at;
        timer.action();
      }
      now = end;
    },
    /** A phone that wakes up runs the timers that are due, all at once. */
    sleep(milliseconds: number) {
      now += milliseconds;
      for (const timer of due(now)) if (pending.delete(timer)) timer.action();
    },
  };
}

/** Runs a flow without a store or views: the test says what the flow sees, and reads what it wants done. */
export function playFlow<
  State,
  Seen,
  Event extends { type: string },
  Effect extends { type: string },
  Timer extends string,
>(flow: Flow<State, Seen, Event, Effect, Timer>, initial: NoInfer<State>, first: NoInfer<Seen>) {
  let seen = first;
  let state = initial;
  let notify = () => {};
  const effects: Effect[] = [];
  const clock = createFakeClock();
  const running = runFlow({ ...flow, select: () => seen }, initial, {
    store: {
      getState: () => ({}) as RootState,
      subscribe(listener) {
        notify = listener;
        return () => {};
      },
    },
    clock,
    perform: (effect) => effects.push(effect),
    onState: (next) => (state = next),
  });
  return {
    ...running,
    pass: (milliseconds: number) => clock.pass(milliseconds),
    sleep: (milliseconds: number) => clock.sleep(milliseconds),
    state: () => state,
    /** Returns the effects since the previous call, except for timer effects. */
    effects: () => effects.splice(0),
    see(change: Partial<Seen>) {
      seen = { ...seen, ...change };
      notify();
    },
  };
}
