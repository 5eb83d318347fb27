import { useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";

import type { RootState } from "@/store/rootState";

import { type HubCommand, type HubResults, runHubCommand } from "./runHubCommand";

/** A screen runs one hub command at a time. A newer one replaces it, and unmounting ends the wait. */
export function useHubCommand() {
  const store = useStore<RootState>();
  const [isWaiting, setWaiting] = useState(false);
  const stop = useRef(() => {});
  useEffect(() => () => stop.current(), []);

  const ending =
    <Arguments extends unknown[]>(tell: (...given: Arguments) => void) =>
    (...given: Arguments) => {
      setWaiting(false);
      tell(...given);
    };

  function run<Kind extends keyof HubResults>(command: HubCommand<Kind>) {
    stop.current();
    setWaiting(true);
    stop.current = runHubCommand(store, {
      ...command,
      onResult: ending(command.onResult),
      onTimeout: ending(command.onTimeout),
      onReturn: command.onReturn === "sendAgain" ? "sendAgain" : ending(command.onReturn),
      onFailure: ending(command.onFailure),
    });
  }

  return { run, isWaiting };
}
