import { orLeaving } from "@/platform/appState/orLeaving";
import { clock } from "@/platform/clock";

const LONGEST_WAIT = 500;
const READINGS_KEPT_AFTER = 30_000;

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
