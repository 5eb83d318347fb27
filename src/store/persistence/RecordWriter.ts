type Job = () => Promise<void>;

/**
 * The writer runs one write of a stored record at a time. Of the writes that are waiting, only the newest
 * runs.
 */
export class RecordWriter {
  #next: Job | undefined;
  #running: Promise<void> | undefined;
  readonly #untilCalm: Job;

  /** `untilCalm` is awaited before each write, so that a burst of changes is written once. */
  constructor(untilCalm: Job = () => Promise.resolve()) {
    this.#untilCalm = untilCalm;
  }

  /** Completes when nothing is left to write. A job takes care of its own failure. */
  write(job: Job): Promise<void> {
    this.#next = job;
    this.#running ??= this.#run();
    return this.#running;
  }

  async #run(): Promise<void> {
    while (this.#next) {
      await this.#untilCalm();
      const job = this.#next;
      this.#next = undefined;
      await job();
    }
    this.#running = undefined;
  }
}
