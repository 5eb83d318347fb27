import type { VideoComponent } from "./contract";

export const Video: VideoComponent = ({ source, onStart, onEnd }) => (
  <video
    autoPlay
    muted
    onEnded={onEnd}
    onError={onEnd}
    onPlaying={onStart}
    playsInline
    src={String(source)}
    style={{ position: "absolute", width: "100%", height: "100%" }}
  />
);
