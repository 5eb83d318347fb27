import { type StackNavigationOptions, TransitionPresets } from "@react-navigation/stack";
import { Easing } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";

import { phone } from "@/platform/phone";

/**
 * An iPhone closes a screen by a swipe that begins this near to its left or upper edge. The navigator's own distances
 * reach into the content, where a finger drags rows, sliders and charts.
 */
export const SWIPE_FROM_LEFT = 24;
/** A screen is pulled down by its header. */
const SWIPE_FROM_TOP = (initialWindowMetrics?.insets.top ?? 0) + 44;

const slide = { animation: "timing", config: { duration: 300, easing: Easing.out(Easing.poly(4)) } } as const;

/** The screen slides up from the bottom, on iOS with the spring that users know from the system's own sheets. */
export const sheet = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  animation: "slide_from_bottom",
  gestureResponseDistance: SWIPE_FROM_TOP,
  ...(phone.os !== "ios" && { transitionSpec: { open: slide, close: slide } }),
} satisfies StackNavigationOptions;
