import type { AnimationItem } from "lottie-web";
import { forwardRef, useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { View } from "react-native";

import type { LottieHandle, LottieViewComponent, LottieViewProps } from "./contract";

export type { LottieHandle, LottieSource, LottieViewProps } from "./contract";

const loadPlayer = async () => (await import("lottie-web/build/player/lottie_light")).default;

export const LottieView: LottieViewComponent = forwardRef<LottieHandle, LottieViewProps>(function LottieView(
  { source, autoPlay = false, loop = true, progress, onAnimationFinish, style },
  ref,
) {
  const box = useRef<View>(null);
  const player = useRef<AnimationItem>(null);
  /** Asked to play before the player was there. */
  const waiting = useRef(false);

  const finish = useEffectEvent(() => onAnimationFinish?.());
  const showProgress = useEffectEvent((animation: AnimationItem) => {
    if (progress !== undefined) animation.goToAndStop(progress * (animation.totalFrames - 1), true);
  });

  useEffect(() => {
    let gone = false;
    void loadPlayer().then((lottie) => {
      if (gone) return;
      const animation = lottie.loadAnimation({
        // In a browser a view is its element.
        container: box.current as unknown as Element,
        renderer: "svg",
        loop,
        autoplay: autoPlay || waiting.current,
        // The player writes into the data that it is given.
        animationData: structuredClone(source),
      });
      animation.addEventListener("complete", finish);
      player.current = animation;
      showProgress(animation);
    });
    return () => {
      gone = true;
      player.current?.destroy();
      player.current = null;
    };
  }, [source, loop, autoPlay]);

  useEffect(() => {
    if (player.current) showProgress(player.current);
  }, [progress]);

  useImperativeHandle(ref, () => ({
    play() {
      waiting.current = true;
      player.current?.goToAndPlay(0, true);
    },
    pause() {
      waiting.current = false;
      player.current?.pause();
    },
  }));

  return <View ref={box} style={style} />;
});
