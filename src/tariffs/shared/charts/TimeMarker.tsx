import { useState } from "react";
import { Line, Path } from "react-native-svg";

import { clock } from "@/platform/clock";
import type { Range, Scale } from "@/ui/charts";
import { useWhileFocused } from "@/ui/hooks";

const MOVES_EVERY = 600_000;

/** Gives the time in Unix seconds, read anew every ten minutes while `isRunning` and the screen is in front. */
export function useCurrentTime(isRunning = false): number {
  const [now, setNow] = useState(() => clock.now());
  useWhileFocused(() => {
    if (!isRunning) return undefined;
    // A screen that was covered for longer than the interval catches up at once.
    return clock.after(Math.max(0, now + MOVES_EVERY - clock.now()), () => setNow(clock.now()));
  }, isRunning && now);
  return now / 1000;
}

interface TimeMarkerProps {
  currentTime: number;
  xScale: Scale;
  yRange: Range;
  color: string;
}

export function TimeMarker({ currentTime, xScale, yRange: [top, bottom], color }: TimeMarkerProps) {
  const x = xScale(currentTime);
  return (
    <>
      <Line stroke={color} strokeDasharray="2 2" testID="time-marker" x1={x} x2={x} y1={top} y2={bottom} />
      <Path d="M-2 -2H2V2H-2Z" fill={color} transform={`translate(${x} ${bottom}) rotate(45)`} />
    </>
  );
}
