import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";

import { appState } from "@/platform/appState";
import { type LottieHandle, LottieView, type LottieViewProps } from "@/platform/lottie";

/** An animation that starts again when its screen, or the application, comes back into view. */
export function RestoreAnimation({ style, ...props }: LottieViewProps) {
  const player = useRef<LottieHandle>(null);

  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === "active") player.current?.play();
      }),
    [],
  );
  useFocusEffect(useCallback(() => player.current?.play(), []));

  return <LottieView {...props} ref={player} style={[{ width: "100%", height: "100%" }, style]} />;
}
