import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

import { appState } from "@/platform/appState";

import { useLatest } from "./useLatest";

/**
 * Runs `start` whenever the screen gains focus or the application returns to it. The clean-up that `start`
 * returns runs when the screen is covered or closed, or the application leaves the foreground. A new `key`
 * restarts it.
 */
export function useWhileFocused(start: () => void | (() => void), key?: unknown): void {
  const navigation = useNavigation();
  const startNow = useLatest(start);
  useEffect(() => {
    let running: { stop: void | (() => void) } | undefined;
    const setRunning = (isWanted: boolean) => {
      if (isWanted === (running !== undefined)) return;
      running?.stop?.();
      running = isWanted ? { stop: startNow() } : undefined;
    };
    const follow = () => setRunning(navigation.isFocused() && appState.current() !== "background");
    const subscriptions = [
      navigation.addListener("focus", follow),
      navigation.addListener("blur", () => setRunning(false)),
      appState.subscribe(follow),
    ];
    follow();
    return () => {
      for (const end of subscriptions) end();
      setRunning(false);
    };
  }, [navigation, startNow, key]);
}
