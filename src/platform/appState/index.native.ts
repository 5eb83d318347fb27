import { AppState } from "react-native";

import type { AppStateFacility, AppStateStatus } from "./contract";

export type { AppStateStatus };

/** iOS has names for a few more moments ("unknown", "extension"); in none of them is the application away. */
const toStatus = (state: string): AppStateStatus =>
  state === "background" || state === "inactive" ? state : "active";

export const appState: AppStateFacility = {
  current: () => toStatus(AppState.currentState),
  subscribe(listener) {
    const subscription = AppState.addEventListener("change", (state) => listener(toStatus(state)));
    return () => subscription.remove();
  },
};
