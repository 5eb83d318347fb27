/** The browser that opens inside the application. */
export interface Browser {
  isAvailable(): Promise<boolean>;
  open(url: string): Promise<void>;
}
