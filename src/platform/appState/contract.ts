export type AppStateStatus = "active" | "inactive" | "background";

export interface AppStateFacility {
  current(): AppStateStatus;
  subscribe(listener: (state: AppStateStatus) => void): () => void;
}
