import { type HapticFeedback, haptics } from "@/platform/haptics";
import { phone } from "@/platform/phone";

/** Only iPhones answer a touch. */
export function hapticFeedback(type: HapticFeedback): void {
  if (phone.os === "ios" && !phone.isTablet) haptics.trigger(type);
}
