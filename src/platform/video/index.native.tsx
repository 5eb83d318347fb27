import { useEventListener } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { StyleSheet } from "react-native";

import type { VideoComponent } from "./contract";

export const Video: VideoComponent = ({ source, onStart, onEnd }) => {
  const player = useVideoPlayer(source, (created) => {
    created.muted = true;
    // A silent video must not stop the user's music.
    created.audioMixingMode = "mixWithOthers";
    created.play();
  });
  useEventListener(player, "playToEnd", onEnd);
  useEventListener(player, "statusChange", ({ status }) => {
    if (status === "error") onEnd();
  });
  return (
    <VideoView
      nativeControls={false}
      onFirstFrameRender={onStart}
      player={player}
      style={StyleSheet.absoluteFill}
      // Android's default surface ignores rounded corners and the slide of a screen.
      surfaceType="textureView"
    />
  );
};
