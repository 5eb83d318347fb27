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
