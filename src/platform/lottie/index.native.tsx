import LottiePlayer, { type AnimationObject } from "lottie-react-native";
import { forwardRef, useImperativeHandle, useRef } from "react";

import type { LottieHandle, LottieViewComponent, LottieViewProps } from "./contract";

export type { LottieHandle, LottieSource, LottieViewProps } from "./contract";

export const LottieView: LottieViewComponent = forwardRef<LottieHandle, LottieViewProps>(function LottieView(
  { source, onAnimationFinish, ...props },
  ref,
) {
  const player = useRef<LottiePlayer>(null);
  useImperativeHandle(ref, () => ({
    play() {
      player.current?.reset();
      player.current?.play();
    },
    pause: () => player.current?.pause(),
  }));
  return (
    <LottiePlayer
      ref={player}
      source={source as AnimationObject}
      onAnimationFinish={(cancelled) => {
        if (!cancelled) onAnimationFinish?.();
      }}
      {...props}
    />
  );
});
