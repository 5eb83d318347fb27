/*
 * Plays the pairing tutorial in a square, with a picture over the player whenever it isn't
 * playing. One phase decides which of player, picture and button are drawn, and the player's own
 * callbacks move it on.
 */
import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { Video } from "@/platform/video";
import { Icon, IconName } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { CommonColors } from "@/ui/theme";

import video from "./ovra_pairing_tutorial_001.mp4";
import thumbnail from "./thumbnail.png";

/** The video plays once by itself. A still picture covers the player before that, and offers a replay after. */
export function PairingVideo() {
  // "starting" draws the player under the picture, "playing" the player alone, and "ended" the
  // picture with the button. The player is removed at the end, so going back to "starting" mounts
  // a new one, which begins afresh.
  const [phase, setPhase] = useState<"starting" | "playing" | "ended">("starting");
  return (
    <View style={styles.square}>
      {phase !== "ended" && (
        <Video onEnd={() => setPhase("ended")} onStart={() => setPhase("playing")} source={video} />
      )}
      {phase !== "playing" && <Image source={thumbnail} style={styles.still} />}
      {phase === "ended" && (
        <Touchable
          aria-label={i18n.t("Play the video")}
          onPress={() => setPhase("starting")}
          pressedOpacity={0.6}
          style={styles.play}
        >
          <Icon color={CommonColors.monochrome.white} name={IconName.ControlPlay} size={32} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The picture is positioned absolutely, so it covers the player without moving it, and the button,
 * drawn later, lies on top.
 */
const styles = StyleSheet.create({
  square: {
    width: "100%",
    maxWidth: 480,
    aspectRatio: 1,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    overflow: "hidden",
  },
  still: { position: "absolute", width: "100%", height: "100%" },
  play: { padding: 16, borderRadius: 32, backgroundColor: CommonColors.transparent.black.black60 },
});
