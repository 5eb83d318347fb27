import { useEffect, useState } from "react";

import { clock } from "@/platform/clock";
import { tellLoadFailure } from "@/ui/bound";
import { useWhileFocused } from "@/ui/hooks";

import { logFetchFailure } from "./logFetchFailure";

/** These polls have had no answer to their last request. One alert tells of all of them. */
const failing = new Set<object>();

function tellOnce(poll: object, failure: unknown, began: number): void {
  if (failing.size === 0) tellLoadFailure(failure, began);
  else logFetchFailure(failure);
  failing.add(poll);
}

const LONGEST_PAUSE = 60_000;

interface Polling {
  deviceId: string;
  pause: number;
}

/**
 * Polls a hub while the screen is in front: at once, and again `pause` ms after each answer. After a failure an
 * alert tells of it, and the polls go on silently, ever more rarely, until an answer has come.
 */
export function usePolling(ask: () => Promise<unknown>, { deviceId, pause }: Polling): void {
  const [poll] = useState(() => ({}));
  useEffect(() => () => void failing.delete(poll), [poll]);
  useWhileFocused(() => {
    let isStopped = false;
    let callOff = () => {};
    let wait = pause;
    const cycle = (): void => {
      const began = clock.now();
      void ask()
        .then(
          () => {
            failing.delete(poll);
            wait = pause;
          },
          (failure: unknown) => {
            wait = Math.max(pause, Math.min(2 * wait, LONGEST_PAUSE));
            if (!isStopped) tellOnce(poll, failure, began);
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
  }, deviceId);
}
