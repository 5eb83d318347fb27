import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useStore } from "react-redux";

import { clock } from "@/platform/clock";

import type { RootState } from "../rootState";
import type { Flow, Perform } from "./flow";
import { runFlow, type RunningFlow } from "./runFlow";

/**
 * Runs a flow for as long as the component is mounted, even while other screens cover it. `flow` must be a
 * constant. `initial` is read at the first render only, while `perform` is always the latest one.
 */
export function useFlow<
  State,
  Seen,
  Event extends { type: string },
  Effect extends { type: string },
  Timer extends string,
>(
  flow: Flow<State, Seen, Event, Effect, Timer>,
  initial: NoInfer<State>,
  perform: Perform<NoInfer<Effect>, NoInfer<Event>>,
): [state: State, send: (event: Event) => void] {
  const store = useStore<RootState>();
  const [first] = useState(initial);
  const [state, setState] = useState(first);
  const running = useRef<RunningFlow<Event>>(undefined);
  const performNow = useEffectEvent(perform);

  useEffect(() => {
    running.current = runFlow(flow, first, {
      store,
      clock,
      perform: (effect, send) => performNow(effect, send),
      onState: setState,
    });
    return running.current.close;
  }, [flow, first, store]);

  return [state, (event) => running.current?.send(event)];
}
