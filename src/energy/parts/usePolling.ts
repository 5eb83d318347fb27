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

interface Polling {
  deviceId: string;
  pause: number;
}

/**
 * Polls a hub while the screen is in front: at once, and again `pause` ms after each answer or failure. After
 * the first alert it goes on silently until an answer has come.
 */
export function usePolling(ask: () => Promise<unknown>, { deviceId, pause }: Polling): void {
  const [poll] = useState(() => ({}));
  useEffect(() => () => void failing.delete(poll), [poll]);
  useWhileFocused(() => {
    let isStopped = false;
    let callOff = () => {};
    const cycle = (): void => {
      const began = clock.now();
      void ask()
        .then(
          () => void failing.delete(poll),
          (failure: unknown) => {
            if (!isStopped) tellOnce(poll, failure, began);
          },
        )
        .then(() => {
          if (!isStopped) callOff = clock.after(pause, cycle);
        });
    };
    cycle();
    return () => {
      isStopped = true;
      callOff();
    };
  }, deviceId);
}
