import { given, onSet } from "../recorder";
import type { AppStateFacility, AppStateStatus } from "./contract";

export type { AppStateStatus };

const read = (): AppStateStatus =>
  (given("appState") as AppStateStatus | undefined) ??
  (globalThis.document?.visibilityState === "hidden" ? "background" : "active");

export const appState: AppStateFacility = {
  current: read,
  focused: async () => {},
  subscribe(listener) {
    const report = () => listener(read());
    const unset = onSet("appState", report);
    globalThis.document?.addEventListener("visibilitychange", report);
    return () => {
      unset();
      globalThis.document?.removeEventListener("visibilitychange", report);
    };
  },
};
