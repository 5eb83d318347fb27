/*
 * Sketches three app cards with the partner's app in front, and plays a looping arrow over it that
 * swipes upwards. The cards and the arrow are placed by platform, so they have to be moved
 * together.
 */
import { StyleSheet, View } from "react-native";

import { pictureColors } from "@/assets/furniture";
import { animation, keys, LINEAR, path } from "@/assets/lottie";
import { phone } from "@/platform/phone";
import { RestoreAnimation } from "@/ui/sheets";
import { Caption1BoldText } from "@/ui/text";

import { SketchCard } from "../guides/AppSketch";

const { paper, ink, shade, soft, aqua } = pictureColors("light");

/**
 * The loop lasts 2 seconds, 20 frames at 10 a second. The arrow rises until frame 15, is fully
 * visible at frame 10, and has faded out by 15, which leaves a half-second pause.
 */
const swipeUp = animation(
  { size: [64, 160], frames: 20, frameRate: 10 },
  path("M0 0L22 28H9V90H-9V28H-22Z", {
    gradient: {
      from: [0, 0],
      to: [0, 90],
      stops: [
        [0, aqua],
        [0.4, aqua],
        [1, `${aqua}00`],
      ],
    },
    at: keys([0, [32, 160], LINEAR], [15, [32, 4]]),
    opacity: keys([0, 0], [10, 1], [15, 0]),
  }),
);

/** The sketch shows the app switcher with the gesture that quits an app. iOS has the newest on the right. */
export function QuitAppSketch() {
  // On iOS the front card spans 48.5% to 92.5%, so its middle is 70.5%. The arrow's strip starts
  // at 329/512 and is 64/512 wide, which gives the same middle. Elsewhere the card is centred,
  // from 28% to 72%, and the arrow fills the whole square.
  const isIos = phone.os === "ios";
  const others = isIos ? (["-4%", "20%"] as const) : (["-19%", "75%"] as const);
  return (
    <SketchCard>
      {others.map((left) => (
        <View key={left} style={[styles.app, { left, backgroundColor: shade }]} />
      ))}
      <View style={[styles.app, { left: isIos ? "48.5%" : "28%", backgroundColor: paper }]}>
        <Caption1BoldText style={{ color: ink }}>mornin' plus</Caption1BoldText>
      </View>
      <View
        style={[
          StyleSheet.absoluteFill,
          isIos && { left: `${(100 * 329) / 512}%`, right: `${(100 * 119) / 512}%` },
        ]}
      >
        <RestoreAnimation autoPlay source={swipeUp} />
      </View>
    </SketchCard>
  );
}

const styles = StyleSheet.create({
  app: {
    position: "absolute",
    top: "12%",
    width: "44%",
    height: "76%",
    alignItems: "center",
    paddingTop: 12,
    borderWidth: 2,
    borderColor: soft,
    borderRadius: 16,
  },
});
