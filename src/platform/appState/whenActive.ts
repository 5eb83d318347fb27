import { appState } from ".";

/** Runs at once while the application is in front, and otherwise as soon as it is back. */
export function whenActive(run: () => void): void {
  if (appState.current() === "active") return run();
  const stop = appState.subscribe((state) => {
    if (state !== "active") return;
    stop();
    run();
  });
}
