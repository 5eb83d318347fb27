import { appState } from ".";

/**
 * Resolves when `wait` ends, or as soon as the application leaves the foreground, since it may never come
 * back.
 */
export const orLeaving = (wait: (end: () => void) => void): Promise<void> =>
  new Promise((resolve) => {
    const endIfAway = () => {
      if (appState.current() !== "active") end();
    };
    const unsubscribe = appState.subscribe(endIfAway);
    const end = () => {
      unsubscribe();
      resolve();
    };
    endIfAway();
    wait(end);
  });
