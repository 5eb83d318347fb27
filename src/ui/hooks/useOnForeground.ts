import { useEffect, useEffectEvent } from "react";

import { appState } from "@/platform/appState";

/** Runs whenever the application comes back from the background, or from being inactive. */
export function useOnForeground(action: () => void): void {
  const run = useEffectEvent(action);
  useEffect(() => {
    let previous = appState.current();
    return appState.subscribe((next) => {
      if (previous !== "active" && next === "active") run();
      previous = next;
    });
  }, []);
}
