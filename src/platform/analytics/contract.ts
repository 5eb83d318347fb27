export type AnalyticsParameters = Record<string, unknown>;

export interface Analytics {
  /** `key` is "measurement id:secret". Until it is given, and without one, no event leaves the phone. */
  start(key: string | undefined): void;
  logEvent(name: string, parameters: AnalyticsParameters): Promise<void>;
  /** Ties the events that follow to this user; without an id, to nobody. */
  setUserID(id?: string): Promise<void>;
}
