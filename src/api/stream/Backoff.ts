import type { Clock } from "@/platform/clock";

/** How long to wait before the next connection: longer each time, and never the same for all phones at once. */
export class Backoff {
  readonly jitter = true;
  /** Milliseconds, like the others here. */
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
