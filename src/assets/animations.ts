import type { LottieSource } from "@/platform/lottie";
import { CommonColors, type ShownTheme } from "@/ui/theme";

import { animation, circle, keys } from "./lottie";

const sendingAnimation = (stroke: string) =>
  animation(
    { size: [500, 500], frames: 40, frameRate: 29.97, centred: true },
    circle(94.547, {
      stroke,
      width: 18,
      trim: { start: keys([10, 0], [40, 1]), end: keys([0, 0], [30, 1]) },
    }),
  );

/** While a scene is being sent, a ring is drawn and wiped away again. */
export const sendingAnimations: Record<ShownTheme, LottieSource> = {
  light: sendingAnimation(CommonColors.monochrome.black),
  dark: sendingAnimation(CommonColors.monochrome.white),
};
