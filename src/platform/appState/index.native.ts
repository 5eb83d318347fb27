import { AppState } from "react-native";

import { phone } from "../phone";
import type { AppStateFacility, AppStateStatus } from "./contract";

export type { AppStateStatus };

/** iOS has a few more states ("unknown", "extension"), and all of them count as active. */
const toStatus = (state: string): AppStateStatus =>
  state === "background" || state === "inactive" ? state : "active";

const comesBack = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener("focus", () => {
      subscription.remove();
      resolve();
    });
  });

let focus = Promise.resolve();
if (phone.os === "android") AppState.addEventListener("blur", () => void (focus = comesBack()));

export const appState: AppStateFacility = {
  focused: () => focus,
  current: () => toStatus(AppState.currentState),
  subscribe(listener) {
    const subscription = AppState.addEventListener("change", (state) => listener(toStatus(state)));
    return () => subscription.remove();
  },
};
