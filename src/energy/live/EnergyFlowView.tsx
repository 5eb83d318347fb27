import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { shallowEqual } from "react-redux";

import { type LottieHandle, LottieView } from "@/platform/lottie";
import { useAppSelector } from "@/store/hooks";
import { ChartCanvas } from "@/ui/charts";
import { useWhileFocused } from "@/ui/hooks";
import { CompactScreenMarginHorizontal, useSizeClasses } from "@/ui/layout";
import { Caption2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { flowAnimation } from "../house/flowAnimation";
import { HousePicture } from "../house/HousePicture";
import { HOUSE_SIZE } from "../house/wires";
import { useOnPageScroll } from "../parts/EnergyPage";
import { selectHubEnables } from "../state/graph/selectors";
import { selectEnergyFlow } from "../state/livePower";
import { EnergyLabels, spokenFlows } from "./EnergyLabels";
import { type Directions, directionsOf } from "./flow";

const PAGE_MARGIN = 16;
/** The lowest labels reach below the picture. */
const LABEL_SPACE = 16;

type Size = { width: number; height: number };

/** One player runs all flows, and rests while nobody can see it. */
function Flows({ directions, size }: { directions: Directions; size: Size }) {
  const [source] = useState(() => flowAnimation(directions));
  const navigation = useNavigation();
  // Readings also expire and arrive while another screen is in front, which mounts this view anew.
  const [beginsInFront] = useState(() => navigation.isFocused());
  const player = useRef<LottieHandle>(null);
  const layer = useRef<View>(null);
  const [isInSight, setIsInSight] = useState(true);
  const look = () => layer.current?.measureInWindow((_x, y, _width, height) => setIsInSight(y + height > 0));
  useOnPageScroll(look);
  useWhileFocused(() => {
    if (!isInSight) return undefined;
    player.current?.play();
    return () => player.current?.pause();
  }, isInSight);
  return (
    <View ref={layer} onLayout={look} style={styles.layer} testID="energy-flows">
      <LottieView ref={player} source={source} autoPlay={beginsInFront} style={size} />
    </View>
  );
}

/** Only this part of the diagram renders when a live value comes. */
function LiveLayers({ deviceId, size }: { deviceId: string; size: Size }) {
  const power = useAppSelector((state) => selectEnergyFlow(state, deviceId), shallowEqual);
  const directions = directionsOf(power);
  return (
    <>
      {/* The key restarts the animation when a flow begins, stops or reverses, but not when only the watts change. */}
      {Object.values(directions).some(Boolean) && (
        <Flows key={Object.values(directions).join()} directions={directions} size={size} />
      )}
      <ChartCanvas
        width={size.width}
        height={size.height + LABEL_SPACE}
        label={spokenFlows(power)}
        style={styles.layer}
      >
        <EnergyLabels power={power} ratio={size.width / HOUSE_SIZE[0]} />
      </ChartCanvas>
    </>
  );
}

/** On a phone the house's garden runs off the right edge of the screen. */
export function EnergyFlowView({ deviceId, name }: { deviceId: string; name: string }) {
  const { isTablet, maxWidth } = useSizeClasses();
  const { foreground } = useTheme().themeColors;
  const enables = useAppSelector((state) => selectHubEnables(state, deviceId));
  const width = isTablet ? maxWidth : maxWidth + 2 * CompactScreenMarginHorizontal;
  const size = { width, height: (width * HOUSE_SIZE[1]) / HOUSE_SIZE[0] };
  return (
    <View testID="energy-house" style={{ marginBottom: 8 }}>
      <View
        style={{
          height: size.height + LABEL_SPACE,
          overflow: "hidden",
          marginRight: isTablet ? 0 : -PAGE_MARGIN,
        }}
      >
        <View style={styles.layer}>
          <HousePicture enables={enables} {...size} />
        </View>
        <LiveLayers deviceId={deviceId} size={size} />
      </View>
      <View style={[styles.badge, { backgroundColor: foreground.tertiary }]}>
        <Caption2Text numberOfLines={1}>{name}</Caption2Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: "absolute", top: 0, left: 0, pointerEvents: "none" },
  badge: {
    position: "absolute",
    top: 0,
    right: 0,
    maxWidth: "60%",
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 16,
  },
});
