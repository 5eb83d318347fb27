import { useEffect, useState } from "react";
import { Line, Path } from "react-native-svg";

import { clock } from "@/platform/clock";
import type { Range, Scale } from "@/ui/charts";

const MOVES_EVERY = 600_000;

/** Gives the time in Unix seconds, read anew every ten minutes while `isRunning`. */
export function useCurrentTime(isRunning = false): number {
  const [now, setNow] = useState(() => clock.now() / 1000);
  useEffect(
    () => (isRunning ? clock.after(MOVES_EVERY, () => setNow(clock.now() / 1000)) : undefined),
    [isRunning, now],
  );
  return now;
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
