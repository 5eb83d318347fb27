/*
 * Runs a flow: it feeds events to the flow's pure `step`, stores the new state and starts the
 * effects that come back. Events from callers, store changes and expired timers all pass through
 * `send` into one queue, which `work` empties one step at a time. Each queued event carries what
 * the flow saw before and after it, so a later store change doesn't alter an event that still
 * waits.
 */
import { shallowEqual } from "react-redux";

import { afterAwake, type Clock } from "@/platform/clock";
import { crashReporter } from "@/platform/crashReporter";

import type { RootState } from "../rootState";
import type { Flow, Happening, Perform, TimerEffect } from "./flow";

interface Surroundings<State, Event, Effect> {
  store: { getState(): RootState; subscribe(listener: () => void): () => void };
  clock: Pick<Clock, "after">;
  perform: Perform<Effect, Event>;
  /**
   * Called only when a step gives a different state, so not for the initial one.
   */
  onState?: (state: State) => void;
}

export interface RunningFlow<Event> {
  send: (event: Event) => void;
  /** Sends "closed" to the flow and stops its timers. Events that are sent later are dropped. */
  close: () => void;
}

function createTimers<Timer extends string>(clock: Pick<Clock, "after">, onExpiry: (name: Timer) => void) {
  const running = new Map<Timer, () => void>();
  const stop = (name: Timer) => {
    running.get(name)?.();
    running.delete(name);
  };
  return (effect: TimerEffect<Timer>) => {
    if (effect.type === "stopTimers") return running.forEach((_, name) => stop(name));
    // Stopping comes first for a start too, so a name never has two timers running.
    stop(effect.name);
    if (effect.type === "startTimer")
      running.set(
        effect.name,
        afterAwake(clock, effect.delay, () => onExpiry(effect.name)),
      );
  };
}

const isTimerEffect = <Timer extends string>(effect: { type: string }): effect is TimerEffect<Timer> =>
  effect.type === "startTimer" || effect.type === "stopTimer" || effect.type === "stopTimers";

/**
 * Starts a flow. Unlike a component, it sees every single change of the store, in order. Events that an
 * effect causes are queued until all effects of the same step have been started.
 */
export function runFlow<
  State,
  Seen,
  Event extends { type: string },
  Effect extends { type: string },
  Timer extends string,
>(
  flow: Flow<State, Seen, Event, Effect, Timer>,
  initial: State,
  { store, clock, perform, onState }: Surroundings<State, Event, Effect>,
): RunningFlow<Event> {
  let state = initial;
  let latest = flow.select(store.getState());
  let isOpen = true;
  let isStepping = false;
  const waiting: { event: Event | Happening<Timer>; previous: Seen; next: Seen }[] = [];
  const setTimer = createTimers<Timer>(clock, (name) => send({ type: "timer", name }));

  // Being async, this turns an error thrown by an effect into a rejection, which is reported
  // without holding up the effects after it. An effect still starts at once, and the next doesn't
  // wait for its result.
  async function carryOut(effect: Effect | TimerEffect<Timer>) {
    if (isTimerEffect<Timer>(effect)) return setTimer(effect);
    await perform(effect, send);
  }

  function work() {
    for (let turn = waiting.shift(); turn; turn = waiting.shift()) {
      const { event, ...change } = turn;
      const outcome = flow.step(state, event, change);
      if (outcome.state !== undefined && outcome.state !== state) {
        state = outcome.state;
        onState?.(state);
      }
      for (const effect of outcome.effects ?? [])
        carryOut(effect).catch((error: unknown) => crashReporter.captureException(error));
      // This follows the effects of the closing step, so a timer started by that step is stopped
      // as well.
      if (event.type === "closed") setTimer({ type: "stopTimers" });
    }
  }

  // Without a given `previous`, both sides of the change are the same object.
  function send(event: Event | Happening<Timer>, previous = latest) {
    if (!isOpen) return;
    // The flow shuts when "closed" is queued, not when it is stepped: events already waiting are
    // still handled, later ones are dropped, and a second close does nothing.
    isOpen = event.type !== "closed";
    waiting.push({ event, previous, next: latest });
    if (isStepping) return;
    isStepping = true;
    try {
      work();
    } finally {
      // If a step throws, the flag must still be cleared, or later events would queue up and never
      // be handled.
      isStepping = false;
    }
  }

  const unsubscribe = store.subscribe(() => {
    const previous = latest;
    latest = flow.select(store.getState());
    if (!shallowEqual(previous, latest)) send({ type: "changed" }, previous);
  });
  // The subscription already exists here, so store changes caused by the effects of "opened" are
  // seen too.
  send({ type: "opened" });

  return {
    send: (event) => send(event),
    close() {
      unsubscribe();
      send({ type: "closed" });
    },
  };
}
