import { type HapticFeedback, haptics } from "@/platform/haptics";
import { phone } from "@/platform/phone";

/** Only iPhones give haptic feedback. */
export function hapticFeedback(type: HapticFeedback): void {
  if (phone.os === "ios" && !phone.isTablet) haptics.trigger(type);
}

export const withHaptic = (press: () => void) => (): void => {
  hapticFeedback("impactMedium");
  press();
};
