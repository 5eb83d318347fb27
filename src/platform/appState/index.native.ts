import { AppState } from "react-native";

import type { AppStateFacility, AppStateStatus } from "./contract";

export type { AppStateStatus };

/** iOS has a few more states ("unknown", "extension"), and all of them count as active. */
const toStatus = (state: string): AppStateStatus =>
  state === "background" || state === "inactive" ? state : "active";

export const appState: AppStateFacility = {
  current: () => toStatus(AppState.currentState),
  subscribe(listener) {
    const subscription = AppState.addEventListener("change", (state) => listener(toStatus(state)));
    return () => subscription.remove();
  },
};
