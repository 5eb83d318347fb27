import type { ComponentType } from "react";

/** Importing a video file gives its address in a browser, and the number of the asset on a phone. */
type VideoSource = string | number;

export interface VideoProps {
  source: VideoSource;
  /** This is called when the first frame is on the screen. */
  onStart: () => void;
  /** This is called when the video has ended or cannot be played. */
  onEnd: () => void;
}

/** The video fills its parent and plays once, without sound, while it is mounted. */
export type VideoComponent = ComponentType<VideoProps>;
