/** This browser opens inside the application. */
export interface Browser {
  isAvailable(): Promise<boolean>;
  open(url: string): Promise<void>;
  /**
   * Resolves with the link of that scheme that the page redirects to, or with undefined when the user closes
   * it.
   */
  openAuth(url: string, scheme: string): Promise<string | undefined>;
}
