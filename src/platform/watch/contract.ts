export type WatchRecord = Record<string, unknown>;

/** Messages go to and from our application on an Apple Watch. */
export interface Watch {
  isReachable(): Promise<boolean>;
  send(record: WatchRecord): void;
  /** `reply` is absent when the watch waits for no answer. */
  onMessage(listener: (message: WatchRecord, reply?: (answer: WatchRecord) => void) => void): () => void;
}
