export interface Links {
  canOpenURL(url: string): Promise<boolean>;
  /** Fails when the system refuses. */
  openURL(url: string): Promise<void>;
  /** The application's own page in the system settings. */
  openSettings(): Promise<void>;
}
