import { useEffect, useEffectEvent } from "react";

/** Runs once, when the screen first shows. */
export function useOnOpen(action: () => void): void {
  const run = useEffectEvent(action);
  useEffect(() => {
    run();
  }, []);
}
