import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export interface LottieSource {
  v: string;
  nm?: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  layers: unknown[];
  assets?: unknown[];
}

export interface LottieHandle {
  /** Plays from the first frame. */
  play(): void;
  pause(): void;
}

export interface LottieViewProps {
  /** Another source starts from its first frame. */
  source: LottieSource;
  autoPlay?: boolean;
  /** The animation loops unless this is `false`. */
  loop?: boolean;
  /** Holds the frame at this share of the whole, 0 to 1. */
  progress?: number;
  /** The end of a run that does not loop, told once even if the player fails; the last frame stays. */
  onAnimationFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<LottieHandle>;
}
