import * as ExpoHaptics from "expo-haptics";

import type { Haptics } from "./contract";

export type { HapticFeedback } from "./contract";

const STYLES = {
  impactLight: ExpoHaptics.ImpactFeedbackStyle.Light,
  impactMedium: ExpoHaptics.ImpactFeedbackStyle.Medium,
};

export const haptics: Haptics = {
  // A phone without haptics rejects the call, which is harmless.
  trigger: (feedback) => void ExpoHaptics.impactAsync(STYLES[feedback]).catch(() => {}),
};
