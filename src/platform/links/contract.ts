export interface Links {
  canOpenURL(url: string): Promise<boolean>;
  /** The promise rejects when the system refuses the link. */
  openURL(url: string): Promise<void>;
  /** Opens the application's own page in the system settings. */
  openSettings(): Promise<void>;
}
