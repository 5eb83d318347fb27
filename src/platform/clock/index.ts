/** Time and chance. Rules take it as a parameter, so that a test can hand in its own. */
export interface Clock {
  /** Milliseconds since the epoch. */
  now(): number;
  /** At least 0, below 1. */
  random(): number;
  /** Runs `action` once after `delay` ms; the returned function calls it off. */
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
