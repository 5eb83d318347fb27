import { useEffect, useEffectEvent, useRef } from "react";

import type { LottieViewProps } from "./contract";

/** A player may be this late, for instance while it is being loaded. */
const GRACE = 500;

/**
 * Reports the end of each run exactly once. A player never reports it when it failed to load or its view was
 * hidden, and screens ignore taps until the report, so a timer serves as a fallback.
 */
export function useEndReport({ source, autoPlay, loop = true, onAnimationFinish }: LottieViewProps) {
  const latest = useRef(onAnimationFinish);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = onAnimationFinish;
  });

  const stopped = () => {
    clearTimeout(timer.current);
    timer.current = undefined;
  };
  const ended = () => {
    if (timer.current === undefined) return;
    stopped();
    latest.current?.();
  };
  const started = () => {
    stopped();
    if (!loop) timer.current = setTimeout(ended, (1000 * (source.op - source.ip)) / source.fr + GRACE);
  };

  const show = useEffectEvent(() => {
    if (autoPlay) started();
    return stopped;
  });
  useEffect(() => show(), [source, loop, autoPlay]);

  return { started, stopped, ended };
}
