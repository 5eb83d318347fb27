import { type StackNavigationOptions, TransitionPresets } from "@react-navigation/stack";
import { Easing } from "react-native";

import { phone } from "@/platform/phone";

const slide = { animation: "timing", config: { duration: 300, easing: Easing.out(Easing.poly(4)) } } as const;

/** The screen slides up from the bottom, on iOS with the spring that users know from the system's own sheets. */
export const sheet = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  animation: "slide_from_bottom",
  ...(phone.os !== "ios" && { transitionSpec: { open: slide, close: slide } }),
} satisfies StackNavigationOptions;
