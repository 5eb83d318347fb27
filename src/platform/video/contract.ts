import type { ComponentType } from "react";

/** Importing a video file gives its address in a browser, and the number of the asset on a phone. */
type VideoSource = string | number;

export interface VideoProps {
  source: VideoSource;
  /** The first picture is on the screen. */
  onStart: () => void;
  /** The video has run to its end, or can't be played. */
  onEnd: () => void;
}

/** Fills its parent and plays once, without sound, for as long as it is mounted. */
export type VideoComponent = ComponentType<VideoProps>;
