import type { AnimationItem } from "lottie-web";
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { View } from "react-native";

import type { LottieViewProps } from "./contract";
import { useEndReport } from "./useEndReport";

export type { LottieHandle, LottieSource, LottieViewProps } from "./contract";

/** Without a network the player may be missing; the box then stays empty. */
const loadPlayer = () =>
  import("lottie-web/build/player/lottie_light").then(
    (player) => player.default,
    () => console.warn("the animation player was not loaded"),
  );

export function LottieView({
  ref,
  source,
  autoPlay = false,
  loop = true,
  progress,
  onAnimationFinish,
  style,
}: LottieViewProps) {
  const box = useRef<View>(null);
  const player = useRef<AnimationItem>(null);
  /** This keeps what `autoPlay`, `play` or `pause` last asked for while the player is still loading. */
  const waiting = useRef(false);

  const run = useEndReport({ source, loop, autoPlay, onAnimationFinish });
  const finish = useEffectEvent(() => run.ended());
  const showProgress = useEffectEvent((animation: AnimationItem) => {
    if (progress !== undefined) animation.goToAndStop(progress * (animation.totalFrames - 1), true);
  });

  useEffect(() => {
    let gone = false;
    if (autoPlay) waiting.current = true;
    void loadPlayer().then((lottie) => {
      if (gone || !lottie) return;
      const animation = lottie.loadAnimation({
        // In a browser a view's ref is its DOM element.
        container: box.current as unknown as Element,
        renderer: "svg",
        loop,
        autoplay: waiting.current,
        // The player writes into the data that it is given.
        animationData: structuredClone(source),
      });
      animation.addEventListener("complete", finish);
      player.current = animation;
      showProgress(animation);
    });
    return () => {
      gone = true;
      waiting.current = false;
      player.current?.destroy();
      player.current = null;
    };
  }, [source, loop, autoPlay]);

  useEffect(() => {
    if (player.current) showProgress(player.current);
  }, [progress]);

  useImperativeHandle(ref, () => ({
    play() {
      run.started();
      waiting.current = true;
      player.current?.goToAndPlay(0, true);
    },
    pause() {
      run.stopped();
      waiting.current = false;
      player.current?.pause();
    },
  }));

  return <View ref={box} style={style} />;
}
