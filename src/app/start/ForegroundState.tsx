import { type ReactNode, useEffect } from "react";

import { appState } from "@/platform/appState";

interface Props {
  onForeground: () => void;
  children: ReactNode;
}

/** Calls `onForeground` at every return to the application. */
export function ForegroundState({ onForeground, children }: Props) {
  useEffect(() => {
    let last = appState.current();
    return appState.subscribe((state) => {
      if (last !== "active" && state === "active") onForeground();
      last = state;
    });
  }, [onForeground]);

  return children;
}
