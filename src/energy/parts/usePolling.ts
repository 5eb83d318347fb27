import { useState } from "react";

import { clock } from "@/platform/clock";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useLatest, useWhileFocused } from "@/ui/hooks";

/** Asks at once, and again `pause` ms after each answer. A failure ends it; one that comes after the stop is ignored. */
function poll(ask: () => Promise<unknown>, pause: number, onFailure: (failure: unknown) => void) {
  let isStopped = false;
  let callOff = () => {};
  const cycle = (): void =>
    void ask().then(
      () => {
        if (!isStopped) callOff = clock.after(pause, cycle);
      },
      (failure: unknown) => {
        if (!isStopped) onFailure(failure);
      },
    );
  cycle();
  return () => {
    isStopped = true;
    callOff();
  };
}

interface Polling {
  deviceId: string;
  pause: number;
  /** With this, polling resumes after the user has closed a failure's alert. Otherwise it waits for the next focus. */
  resumesAfterAlert?: boolean;
}

/** Polls a hub while the screen is in front. A failure is told once, until the user has dismissed the alert. */
export function usePolling(
  ask: () => Promise<unknown>,
  { deviceId, pause, resumesAfterAlert }: Polling,
): void {
  const [isAlerting, setIsAlerting] = useState(false);
  const tell = useLatest((failure: unknown) => {
    if (isAlerting) return;
    setIsAlerting(true);
    const resume = () => setIsAlerting(false);
    // Without a network an instant retry would bring the next alert before the user could leave the screen.
    const resumeLater = () => void clock.after(pause, resume);
    showAPIAlert(failure, { onOKButtonPress: resumesAfterAlert ? resumeLater : resume });
  });
  const waits = resumesAfterAlert && isAlerting;
  useWhileFocused(() => (waits ? undefined : poll(ask, pause, tell)), waits ? undefined : deviceId);
}
