/** Android's back key; an iPhone has none. */
export interface BackKey {
  /** The newest listener is asked first; `true` consumes the key, and the others never hear of it. */
  subscribe(listener: () => boolean): () => void;
  exitApp(): void;
}
