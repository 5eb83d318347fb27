/** The browser that opens inside the application. */
export interface Browser {
  isAvailable(): Promise<boolean>;
  open(url: string): Promise<void>;
  /** Resolves with the link of that scheme which the page leads to, or with nothing when the user closes it. */
  openAuth(url: string, scheme: string): Promise<string | undefined>;
}
