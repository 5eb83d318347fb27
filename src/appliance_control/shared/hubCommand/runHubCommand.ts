import type { StreamEventOf } from "@/api/stream";
import { type Clock, clock as realClock } from "@/platform/clock";
import { random } from "@/platform/random";
import type { AppDispatch, AppThunk, BleMacroState, RootState } from "@/store/rootState";

/** Each kind of command has its own kind of result. */
export interface HubResults {
  scan: StreamEventOf<"ble_macro.scan.res">["payload"];
  exec: StreamEventOf<"ble_macro.exec.res">["payload"];
  sesame5: StreamEventOf<"ble_macro.sesame5.exec.res">["payload"];
}

export interface HubCommand<Kind extends keyof HubResults> {
  kind: Kind;
  /** This is one of the actions in state/bleMacroCommands.ts. */
  send: (trackingId: string) => AppThunk;
  /** Results that fail this test are steps on the way: they are skipped, and the time-out runs on. */
  isOutcome?: (result: HubResults[Kind]) => boolean;
  onAccepted?: () => void;
  /** This is called for every outcome, even one that overtakes the reply or comes after the time-out. */
  onResult: (result: HubResults[Kind]) => void;
  onTimeout: () => void;
  /** This is called when the cloud did not take the command. */
  onFailure: (error: unknown) => void;
}

interface Store {
  dispatch: AppDispatch;
  getState(): RootState;
  subscribe(listener: () => void): () => void;
}

const RESULTS: { [Kind in keyof HubResults]: (slice: BleMacroState) => { payload: HubResults[Kind] }[] } = {
  scan: ({ scanRes }) => (scanRes ? [scanRes] : []),
  exec: ({ execRes }) => execRes,
  sesame5: ({ sesame5ExecRes }) => sesame5ExecRes,
};

/** A time-out starts when the cloud has accepted the command. */
const TIMEOUTS = { scan: 20_000, exec: 30_000, sesame5: 30_000 };

/**
 * Sends a command that a hub carries out over Bluetooth, and waits for the result with its tracking id. The
 * returned function stops all further callbacks.
 */
export function runHubCommand<Kind extends keyof HubResults>(
  store: Store,
  command: HubCommand<Kind>,
  clock: Pick<Clock, "after"> = realClock,
): () => void {
  const trackingId = random.uuid();
  let isOpen = true;
  let isAnswered = false;
  let newest: unknown;
  let cancelTimeout = () => {};

  const unsubscribe = store.subscribe(() => {
    const results = RESULTS[command.kind](store.getState().bleMacro);
    const own = results.filter(({ payload }) => payload?.metadata?.tracking_id === trackingId).at(-1);
    if (!isOpen || !own || own === newest) return;
    newest = own;
    if (command.isOutcome?.(own.payload) === false) return;
    isAnswered = true;
    cancelTimeout();
    command.onResult(own.payload);
  });

  store.dispatch(command.send(trackingId)).then(
    () => {
      if (!isOpen) return;
      if (!isAnswered) cancelTimeout = clock.after(TIMEOUTS[command.kind], command.onTimeout);
      command.onAccepted?.();
    },
    (error: unknown) => {
      // If the result has already arrived, only the reply was lost and the command has not failed.
      if (isOpen && !isAnswered) command.onFailure(error);
    },
  );

  return () => {
    isOpen = false;
    unsubscribe();
    cancelTimeout();
  };
}
