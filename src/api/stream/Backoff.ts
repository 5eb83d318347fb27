import type { Clock } from "@/platform/clock";

/** The wait before the next connection grows each time, and varies so that phones don't all reconnect at once. */
export class Backoff {
  readonly jitter = true;
  /** Despite their names, all these values are in milliseconds. */
  readonly minSeconds = 3_000;
  readonly maxSeconds = 30_000;
  readonly factor = 2;
  duration = 0;

  constructor(private readonly clock: Pick<Clock, "random">) {}

  nextDuration(): number {
    this.duration = Math.min(this.duration * this.factor || this.minSeconds, this.maxSeconds);
    return this.jitter ? this.duration * (1 + this.clock.random() * (this.factor - 1)) : this.duration;
  }
}
