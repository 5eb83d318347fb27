import LottiePlayer, { type AnimationObject } from "lottie-react-native";
import { useImperativeHandle, useRef } from "react";

import type { LottieViewProps } from "./contract";
import { useEndReport } from "./useEndReport";

export type { LottieHandle, LottieSource, LottieViewProps } from "./contract";

export function LottieView({ ref, source, loop = true, onAnimationFinish, ...props }: LottieViewProps) {
  const player = useRef<LottiePlayer>(null);
  const run = useEndReport({ source, loop, autoPlay: props.autoPlay, onAnimationFinish });
  useImperativeHandle(ref, () => ({
    play() {
      run.started();
      player.current?.reset();
      player.current?.play();
    },
    pause() {
      run.stopped();
      player.current?.pause();
    },
  }));
  return (
    <LottiePlayer
      ref={player}
      source={source as AnimationObject}
      loop={loop}
      onAnimationFinish={(cancelled) => {
        if (!cancelled) run.ended();
      }}
      {...props}
    />
  );
}
