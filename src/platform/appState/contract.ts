export type AppStateStatus = "active" | "inactive" | "background";

export interface AppStateFacility {
  current(): AppStateStatus;
  subscribe(listener: (state: AppStateStatus) => void): () => void;
  /** Resolves at once if the application has the focus. Android gives it back a moment after a return or a dialog. */
  focused(): Promise<void>;
}
