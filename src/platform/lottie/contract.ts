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
  /** A new source starts from its first frame. */
  source: LottieSource;
  autoPlay?: boolean;
  /** The animation loops unless this is `false`. */
  loop?: boolean;
  /** The animation is held at this fraction of its length, from 0 to 1. */
  progress?: number;
  /**
   * This is called once when an animation that doesn't loop ends, even if the player fails. The last frame
   * stays.
   */
  onAnimationFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<LottieHandle>;
}
