import { appState } from "@/platform/appState";
import { clock } from "@/platform/clock";

const LONGEST_WAIT = 500;
const READINGS_KEPT_AFTER = 30_000;

/**
 * Resolves when `wait` ends, or as soon as the application leaves the foreground, since it may never come
 * back.
 */
const orLeaving = (wait: (end: () => void) => void): Promise<void> =>
  new Promise((resolve) => {
    const endIfAway = () => {
      if (appState.current() !== "active") end();
    };
    const unsubscribe = appState.subscribe(endIfAway);
    const end = () => {
      unsubscribe();
      resolve();
    };
    endIfAway();
    wait(end);
  });

function betweenFrames(end: () => void): void {
  if ("requestIdleCallback" in globalThis) requestIdleCallback(end, { timeout: LONGEST_WAIT });
  else setTimeout(end, 0);
}

/** Completes between two frames, once `busy` has ended. */
export const whenIdle = (busy: Promise<unknown>): Promise<void> =>
  orLeaving((end) => void busy.then(() => betweenFrames(end)));

/**
 * Saving readings can wait, since they arrive all day and the cloud sends them again at each start.
 */
export const whenReadingsAreDue = (): Promise<void> =>
  orLeaving((end) => void clock.after(READINGS_KEPT_AFTER, end));
