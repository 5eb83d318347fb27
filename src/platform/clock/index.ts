/** The clock gives the time and random numbers. Rules take it as a parameter, so that a test can hand in its own. */
export interface Clock {
  /** Returns the milliseconds since the epoch. */
  now(): number;
  /** The number is at least 0 and below 1. */
  random(): number;
  /** Runs `action` once after `delay` ms. The returned function cancels it. */
  after(delay: number, action: () => void): () => void;
}

export const clock: Clock = {
  now: () => Date.now(),
  random: () => Math.random(),
  after(delay, action) {
    const timer = setTimeout(action, delay);
    return () => clearTimeout(timer);
  },
};

const LONGEST_STEP = 5_000;

/**
 * Runs `action` once after `delay` ms in which the phone was awake. In the background an application stands still,
 * and on its return a single timer would fire before the answers that it gives up on.
 */
export function afterAwake(timer: Pick<Clock, "after">, delay: number, action: () => void): () => void {
  if (delay <= LONGEST_STEP) return timer.after(delay, action);
  let cancel = timer.after(LONGEST_STEP, () => {
    cancel = afterAwake(timer, delay - LONGEST_STEP, action);
  });
  return () => cancel();
}
