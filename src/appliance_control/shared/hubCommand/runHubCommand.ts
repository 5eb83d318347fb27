import type { StreamEventOf } from "@/api/stream";
import { appState } from "@/platform/appState";
import { afterAwake, type Clock, clock as realClock } from "@/platform/clock";
import { random } from "@/platform/random";
import { isUnanswered, neverLeft } from "@/store/actions/failures";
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
  /**
   * Nobody hears a result while the event stream is closed, as it is behind another application, and the hub tells
   * it only once. So a search or check is sent again when the stream is back; a wait for anything that must not
   * happen twice ends with this function on the user's return.
   */
  onReturn: "sendAgain" | (() => void);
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
 * If nobody has answered the request, the user has waited for that already, so this time counts from the tap. It is
 * no shorter, since a connection can break at once while the hub is still at it. Searches and checks keep their time.
 */
export const SILENCE_TIMEOUT = 25_000;

/**
 * Sends a command that a hub carries out over Bluetooth, and waits for the result with its tracking id. The
 * returned function stops all further callbacks.
 */
export function runHubCommand<Kind extends keyof HubResults>(
  store: Store,
  command: HubCommand<Kind>,
  clock: Pick<Clock, "after" | "now"> = realClock,
): () => void {
  const trackingId = random.uuid();
  let isOpen = true;
  let isWaiting = true;
  let newest: unknown;
  let tries = 0;
  let cancelTimeout = () => {};

  const end = () => {
    isWaiting = false;
    cancelTimeout();
  };
  const endLater = (tell: () => void, time = TIMEOUTS[command.kind]) => {
    if (!isWaiting) return;
    cancelTimeout = afterAwake(clock, time, () => {
      end();
      tell();
    });
  };

  function send() {
    const own = (tries += 1);
    const isOfInterest = () => isOpen && own === tries;
    const sentAt = clock.now();
    cancelTimeout();
    store.dispatch(command.send(trackingId)).then(
      () => {
        if (!isOfInterest()) return;
        endLater(command.onTimeout);
        command.onAccepted?.();
      },
      (error: unknown) => {
        // If the result has already arrived, only the reply was lost and the command has not failed.
        if (!isOfInterest() || !isWaiting) return;
        const fail = () => command.onFailure(error);
        if (!isUnanswered(error) || neverLeft(error)) {
          end();
          return fail();
        }
        // The hub may be at it all the same, and its result does not depend on the reply.
        if (command.onReturn === "sendAgain") endLater(fail);
        else endLater(fail, sentAt + SILENCE_TIMEOUT - clock.now());
      },
    );
  }

  let { connections } = store.getState().stream;
  const stops = [
    store.subscribe(() => {
      const known = connections;
      ({ connections } = store.getState().stream);
      if (connections !== known && isWaiting && command.onReturn === "sendAgain") send();
    }),
    store.subscribe(() => {
      const results = RESULTS[command.kind](store.getState().bleMacro);
      const own = results.filter(({ payload }) => payload?.metadata?.tracking_id === trackingId).at(-1);
      if (!isOpen || !own || own === newest) return;
      newest = own;
      if (command.isOutcome?.(own.payload) === false) return;
      end();
      command.onResult(own.payload);
    }),
    appState.subscribe((state) => {
      if (state !== "active" || !isWaiting || command.onReturn === "sendAgain") return;
      end();
      command.onReturn();
    }),
  ];
  send();

  return () => {
    isOpen = false;
    end();
    for (const stop of stops) stop();
  };
}
