import { useEventListener } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect } from "react";
import { StyleSheet } from "react-native";

import { appState } from "../appState";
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
  // The library stops the video when the application leaves the screen, and nobody could start it again.
  useEffect(() => appState.subscribe((state) => state === "active" && player.play()), [player]);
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
