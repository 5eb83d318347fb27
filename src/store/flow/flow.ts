import type { RootState } from "../rootState";

interface Tagged {
  type: string;
}

/** The runner sends these to every flow, beside the flow's own events. */
export type Happening<Timer extends string = string> =
  | { type: "opened" }
  | { type: "changed" }
  | { type: "timer"; name: Timer }
  | { type: "closed" };

/** The runner carries these out by itself. */
export type TimerEffect<Timer extends string = string> =
  | { type: "startTimer"; name: Timer; delay: number }
  | { type: "stopTimer"; name: Timer }
  | { type: "stopTimers" };

/** A timer of the same name that still runs is replaced. Time in the background doesn't count. */
export const startTimer = <Timer extends string>(name: Timer, delay: number): TimerEffect<Timer> => ({
  type: "startTimer",
  name,
  delay,
});

export const stopTimer = <Timer extends string>(name: Timer): TimerEffect<Timer> => ({
  type: "stopTimer",
  name,
});

export const stopTimers = { type: "stopTimers" } as const;

/** A flow reads these from the store, before and after. The two differ only when the event is "changed". */
export interface Change<Seen> {
  previous: Seen;
  next: Seen;
}

/** An absent state stays as it was. The effects are carried out in their order. */
export interface Outcome<State, Effect, Timer extends string = string> {
  state?: State;
  effects?: (Effect | TimerEffect<Timer>)[];
}

/** A flow describes a process with many states as pure rules: it decides, and its effects do the work. */
export interface Flow<
  State,
  Seen,
  Event extends Tagged,
  Effect extends Tagged,
  Timer extends string = string,
> {
  /** The flow gets a "changed" event only when one of the selected fields differs by identity. */
  select(root: RootState): Seen;
  step(state: State, event: Event | Happening<Timer>, change: Change<Seen>): Outcome<State, Effect, Timer>;
}

/** Carries out one effect. Its result, now or later, goes back to the flow through `send`. */
export type Perform<Effect, Event> = (effect: Effect, send: (event: Event) => void) => unknown;
