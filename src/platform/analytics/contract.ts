export type AnalyticsParameters = Record<string, unknown>;

export interface Analytics {
  logEvent(name: string, parameters: AnalyticsParameters): Promise<void>;
  /** Ties the events that follow to this user; without an id, to nobody. */
  setUserID(id?: string): Promise<void>;
}
