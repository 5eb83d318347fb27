import { type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { Animated, Easing } from "react-native";
import { Svg } from "react-native-svg";

import { nativeDriver } from "@/ui/press";

import { CHART_ANIMATION_DURATION } from "./constants";

// Android can't draw a view that is scaled to nothing.
const FLAT = 0.00001;

interface GrowingLayerProps {
  width: number;
  height: number;
  /** The drawing grows out of this y coordinate of the canvas. */
  baseline: number;
  /** The drawing grows again when this changes, unless it is still growing. */
  growKey?: unknown;
  duration?: number;
  easing?: (share: number) => number;
  /** This offset moves the drawing sideways with the finger. */
  offset?: Animated.Value;
  testID?: string;
  children?: ReactNode;
}

/**
 * This canvas for bars and areas is laid over the top left corner of its parent. It grows by a scale
 * transform, so the animation neither renders nor builds a path.
 */
export function GrowingLayer({
  width,
  height,
  baseline,
  growKey,
  duration = CHART_ANIMATION_DURATION,
  easing,
  offset,
  testID,
  children,
}: GrowingLayerProps) {
  const [growth] = useState(() => new Animated.Value(FLAT));
  const isGrowing = useRef(false);

  useLayoutEffect(() => {
    if (isGrowing.current) return;
    isGrowing.current = true;
    growth.setValue(FLAT);
    Animated.timing(growth, {
      toValue: 1,
      duration,
      easing: easing ?? Easing.inOut(Easing.exp),
      useNativeDriver: nativeDriver,
    }).start(() => {
      isGrowing.current = false;
    });
  }, [growKey, growth, duration, easing]);

  const pivot = baseline - height / 2;
  const transform = [
    { translateX: offset ?? 0 },
    { translateY: pivot },
    { scaleY: growth },
    { translateY: -pivot },
  ];
  return (
    <Animated.View
      testID={testID}
      style={{ position: "absolute", top: 0, left: 0, width, height, pointerEvents: "none", transform }}
    >
      <Svg width={width} height={height}>
        {children}
      </Svg>
    </Animated.View>
  );
}
