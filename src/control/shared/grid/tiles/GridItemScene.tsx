/*
 * Draws a scene's tile, with a round sign that shows whether the scene is running. The card takes
 * only the name and the touch props, while the sign gets the scene's id and looks up the progress
 * in the store by itself. A change of progress therefore needs no new props for the card.
 */
import { StyleSheet, View } from "react-native";

import { sendingAnimations } from "@/assets/animations";
import { i18n } from "@/i18n";
import type { SceneCore } from "@/model/scene";
import { LottieView } from "@/platform/lottie";
import { useAppSelector } from "@/store/hooks";
import { SceneStatus } from "@/store/rootState";
import { Icon, IconName } from "@/ui/icons";
import { useTheme } from "@/ui/theme";

import { GridCard, type GridItemProps } from "./GridCard";

interface SceneProps extends GridItemProps {
  scene: Pick<SceneCore, "id" | "name">;
}

export function GridItemScene({ scene, ...card }: SceneProps) {
  const { sand } = useTheme().themeColors.elements;
  return (
    <GridCard {...card} name={scene.name}>
      <View style={[styles.circle, { backgroundColor: sand.highEmphasis }]}>
        <SceneIcon sceneId={scene.id} />
      </View>
    </GridCard>
  );
}

/** The play sign gives way to a running ring while the hub carries the scene out. */
function SceneIcon({ sceneId }: { sceneId: string }) {
  const { blue900 } = useTheme().themeColors.brand.blue;
  // One unfinished event is enough, so a scene that was started twice runs until both events are
  // done. With no event for the scene the play sign shows. The selector gives a plain boolean,
  // which events of other scenes leave unchanged.
  const isRunning = useAppSelector(({ signalStatus }) =>
    signalStatus.scene_events.some(
      ({ sceneid, status }) => sceneid === sceneId && status !== SceneStatus.Done,
    ),
  );
  if (!isRunning) return <Icon color={blue900} name={IconName.ControlPlay} size={16} />;
  return (
    <View accessible aria-label={i18n.t("Sending")} role="progressbar">
      {/* The ring is black in both themes, because the circle is sand in both. */}
      <LottieView autoPlay source={sendingAnimations.light} style={styles.ring} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    position: "absolute",
    bottom: 16,
    left: 16,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
  },
  ring: { width: 32, height: 32 },
});
