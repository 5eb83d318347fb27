import { animation, box, circle, keys } from "@/assets/lottie";
import type { LottieSource } from "@/platform/lottie";
import { CommonColors, type ShownTheme } from "@/ui/theme";

const { green, monochrome } = CommonColors;

/** The knob slides from off in the first frame to on in the last. */
const switchAnimation = (off: string) =>
  animation(
    { size: [100, 100], frames: 31, frameRate: 60, centred: true },
    box([96, 56], { corner: 28, fill: keys([0, off], [30, green.green300]) }),
    circle(22, { fill: monochrome.white, at: keys([0, [-20, 0]], [30, [20, 0]]) }),
  );

export const switchAnimations: Record<ShownTheme, LottieSource> = {
  light: switchAnimation(monochrome.grey400),
  dark: switchAnimation(monochrome.grey600),
};
