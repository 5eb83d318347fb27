import { NavigationContext } from "@react-navigation/native";
import { useContext, useSyncExternalStore } from "react";

/** Tells whether the screen around this component is in front. Outside of all screens the answer is always yes. */
export function useIsInFront(): boolean {
  const screen = useContext(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const stops = [screen?.addListener("focus", onChange), screen?.addListener("blur", onChange)];
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
}
