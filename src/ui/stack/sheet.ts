import { type StackNavigationOptions, TransitionPresets } from "@react-navigation/stack";
import { Easing } from "react-native";
import type { EdgeInsets } from "react-native-safe-area-context";

import { phone } from "@/platform/phone";

/**
 * An iPhone closes a screen by a swipe that begins this near to its left edge. The navigator's own distances reach into
 * the content, where a finger drags rows, sliders and charts.
 */
export const SWIPE_FROM_LEFT = 24;

/** A sheet is pulled down by its header alone, which lies higher while an iPhone lies on its side. */
export const pulledByHeader = (
  options: StackNavigationOptions,
  { top }: EdgeInsets,
): StackNavigationOptions =>
  options.gestureDirection === "vertical" ? { ...options, gestureResponseDistance: top + 44 } : options;

const slide = { animation: "timing", config: { duration: 300, easing: Easing.out(Easing.poly(4)) } } as const;

/** The screen slides up from the bottom, on iOS with the spring that users know from the system's own sheets. */
export const sheet = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  animation: "slide_from_bottom",
  ...(phone.os !== "ios" && { transitionSpec: { open: slide, close: slide } }),
} satisfies StackNavigationOptions;
