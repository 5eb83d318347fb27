export type HapticFeedback = "impactLight" | "impactMedium";

export interface Haptics {
  trigger(feedback: HapticFeedback): void;
}
