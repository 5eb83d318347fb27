/*
 * Turns a drag into an offset for ChartFrame's growing layer and, if it went far enough, into a
 * change of date.
 */
import { useState } from "react";
import { Animated } from "react-native";

import { clamp } from "@/model/values";
import { useAppDispatch } from "@/store/hooks";
import type { Pan, Range } from "@/ui/charts";

import { logFetchFailure } from "../parts/logFetchFailure";
import { energyGraphUIChangeDate } from "../state/graph/fetching";

const MaxDeltaX = 40;
/**
 * The pull must exceed this: 20 only springs back, 21 goes to the previous date, and -60 is
 * clamped to -40 and goes to the next.
 */
const MinActiveThreshold = 20;

/** A swipe that begins inside the plot pulls the drawing along a little, and steps the date when it ends. */
export function useXTranslatePanGesture(deviceId: string, [left, right]: Range) {
  const dispatch = useAppDispatch();
  // The state initialiser keeps one animated value across renders.
  const [deltaXTranslate] = useState(() => new Animated.Value(0));
  const pullOf = ({ startX, dx }: Pan) =>
    startX > left && startX < right ? clamp(dx, -MaxDeltaX, MaxDeltaX) : 0;

  const onPan = (pan: Pan) => deltaXTranslate.setValue(pullOf(pan));
  const onPanEnd = (pan?: Pan) => {
    // The drawing returns to its place even when no pan is passed or the date stays.
    deltaXTranslate.setValue(0);
    const pull = pan ? pullOf(pan) : 0;
    if (Math.abs(pull) > MinActiveThreshold)
      dispatch(energyGraphUIChangeDate(deviceId, pull < 0 ? "NEXT" : "PREV")).catch(logFetchFailure);
  };
  return { deltaXTranslate, gesture: { onPan, onPanEnd } };
}
