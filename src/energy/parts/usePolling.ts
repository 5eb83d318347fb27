import { useEffect, useReducer } from "react";

import { clock } from "@/platform/clock";
import { tellLoadFailure } from "@/ui/bound";
import { useOnRecovery, useWhileFocused } from "@/ui/hooks";

import { logFetchFailure } from "./logFetchFailure";

/** These functions restart the polls that have had no answer to their last request. One alert tells of all of them. */
const failing = new Set<() => void>();

const restartFailing = () => failing.forEach((restart) => restart());

function tellOnce(restart: () => void, failure: unknown, began: number): void {
  if (failing.size === 0) tellLoadFailure(failure, began, restartFailing);
  else logFetchFailure(failure);
  failing.add(restart);
}

const LONGEST_PAUSE = 60_000;

interface Polling {
  deviceId: string;
  pause: number;
}

/**
 * Polls a hub while the screen is in front: at once, and again `pause` ms after each answer. After a failure an
 * alert tells of it, and the polls go on silently, ever more rarely, until an answer has come. The alert's "OK"
 * and the return of the network end their pause.
 */
export function usePolling(ask: () => Promise<unknown>, { deviceId, pause }: Polling): void {
  const [starts, restart] = useReducer((count: number) => count + 1, 0);
  useEffect(() => () => void failing.delete(restart), [restart]);
  useOnRecovery(() => {
    if (failing.has(restart)) restart();
  });
  useWhileFocused(() => {
    let isStopped = false;
    let callOff = () => {};
    let wait = pause;
    const cycle = (): void => {
      const began = clock.now();
      void ask()
        .then(
          () => {
            failing.delete(restart);
            wait = pause;
          },
          (failure: unknown) => {
            wait = Math.max(pause, Math.min(2 * wait, LONGEST_PAUSE));
            if (!isStopped) tellOnce(restart, failure, began);
          },
        )
        .then(() => {
          if (!isStopped) callOff = clock.after(wait, cycle);
        });
    };
    cycle();
    return () => {
      isStopped = true;
      callOff();
    };
  }, `${deviceId} ${starts}`);
}
