import { useRef } from "react";

import { type LottieHandle, LottieView, type LottieViewProps } from "@/platform/lottie";
import { useOnForeground } from "@/ui/hooks/useOnForeground";
import { useWhileFocused } from "@/ui/hooks/useWhileFocused";

/** The animation starts again when its screen, or the application, comes back into view. */
export function RestoreAnimation({ style, ...props }: LottieViewProps) {
  const player = useRef<LottieHandle>(null);

  const play = () => player.current?.play();
  useWhileFocused(play);
  useOnForeground(play);

  return <LottieView {...props} ref={player} style={[{ width: "100%", height: "100%" }, style]} />;
}
