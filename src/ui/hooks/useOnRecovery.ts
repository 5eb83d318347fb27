import { useEffect, useEffectEvent } from "react";

import { network } from "@/platform/network";

import { useOnForeground } from "./useOnForeground";

/** Runs when what has failed may succeed: the application comes back, or the network returns or changes. */
export function useOnRecovery(action: () => void): void {
  const run = useEffectEvent(action);
  useOnForeground(action);
  useEffect(
    () =>
      network.subscribe(({ isConnected }) => {
        if (isConnected !== false) run();
      }),
    [],
  );
}
