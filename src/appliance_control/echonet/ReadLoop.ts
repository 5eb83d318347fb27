import { type Clock, clock as realClock } from "@/platform/clock";

interface Reading {
  read: () => Promise<unknown>;
  /** The interval counts from the reply, so that a slow hub lowers the rate instead of piling requests up. */
  interval: number;
  onFailure?: (error: unknown) => void;
  /** While this is true, the loop goes on after a failed read, and tells nothing. */
  isNeeded?: () => boolean;
}

/** Reads an appliance again and again, until a read fails or the loop is closed. */
export class ReadLoop {
  /** This token identifies the current run, so that a late reply to an earlier run schedules no further read. */
  private run?: object;
  private isClosed = false;
  private cancelNext = () => {};

  constructor(
    private readonly reading: Reading,
    private readonly clock: Pick<Clock, "after"> = realClock,
  ) {}

  restart(): void {
    if (this.isClosed) return;
    this.cancelNext();
    this.run = {};
    void this.read(this.run);
  }

  /** Starts the loop unless it is running. */
  resume(): void {
    if (!this.run) this.restart();
  }

  close(): void {
    this.isClosed = true;
    this.run = undefined;
    this.cancelNext();
  }

  private async read(run: object): Promise<void> {
    const { read, interval, onFailure, isNeeded } = this.reading;
    try {
      await read();
    } catch (error) {
      if (run !== this.run) return;
      if (!isNeeded?.()) {
        this.run = undefined;
        return onFailure?.(error);
      }
    }
    if (run === this.run) this.cancelNext = this.clock.after(interval, () => void this.read(run));
  }
}
