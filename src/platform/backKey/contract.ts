/** Only Android has a back key. */
export interface BackKey {
  /** The newest listener is asked first; `true` consumes the key, and the others never hear of it. */
  subscribe(listener: () => boolean): () => void;
  exitApp(): void;
  /** Tells how many screens the key can close. A browser's Back button leaves the page only after them. */
  setSteps(steps: number): void;
}
