import { useSyncExternalStore } from "react";

import { appState } from "@/platform/appState";

const subscribe = (onChange: () => void) => appState.subscribe(onChange);
const isForeground = () => appState.current() === "active";

/** Tells whether the user sees the application. */
export const useIsForeground = (): boolean => useSyncExternalStore(subscribe, isForeground);
