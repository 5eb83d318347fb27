import { useEffect } from "react";

import { isLeavingUnasked, useScreenNavigation } from "@/navigation/go";

import { useLatest } from "./useLatest";

/** While it is on, the header's button, the back key and the swipe do not leave the screen but call `instead`. */
export function useBackGuard(isOn: boolean, instead: () => void = () => {}): void {
  const navigation = useScreenNavigation();
  const insteadNow = useLatest(instead);
  useEffect(() => {
    if (!isOn) return;
    return navigation.addListener("beforeRemove", (event) => {
      const isBack = ["GO_BACK", "POP"].includes(event.data.action.type);
      if (!isBack || isLeavingUnasked() || !navigation.isFocused()) return;
      event.preventDefault();
      insteadNow();
    });
  }, [navigation, isOn, insteadNow]);
}
