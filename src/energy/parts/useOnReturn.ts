import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

import { appState } from "@/platform/appState";
import { useLatest } from "@/ui/hooks";

import { logFailure } from "./logFailure";

/** Refreshes quietly when the application returns to the foreground with this screen in front. */
export function useOnReturn(refresh: () => Promise<unknown>): void {
  const navigation = useNavigation();
  const refreshNow = useLatest(refresh);
  useEffect(() => {
    let last = appState.current();
    return appState.subscribe((state) => {
      if (last !== "active" && state === "active" && navigation.isFocused()) refreshNow().catch(logFailure);
      last = state;
    });
  }, [navigation, refreshNow]);
}
