/** Only Android has a back key. */
export interface BackKey {
  /** The newest listener is asked first. Returning `true` consumes the key, and the others are not called. */
  subscribe(listener: () => boolean): () => void;
  exitApp(): void;
  /**
   * Tells the facility how many screens the key can close. A browser's Back button closes these before it
   * leaves the page.
   */
  setSteps(steps: number): void;
}
