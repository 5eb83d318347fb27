export type AnalyticsParameters = Record<string, unknown>;

export interface Analytics {
  logEvent(name: string, parameters: AnalyticsParameters): Promise<void>;
  /** Ties the following events to this user. Calling it without an id removes the tie. */
  setUserID(id?: string): Promise<void>;
}
