import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import type { DiscoverItem } from "@/model/values";
import { RemoteImage } from "@/platform/remoteImage";
import { Touchable } from "@/ui/press";
import { ErrorBoundary } from "@/ui/screen";
import { Caption1Text, SubheadlineBoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { categoryOf } from "../content";
import { onDiscoverLinkPressed } from "../onDiscoverLinkPressed";
import { CardRow } from "./CardRow";
import { SectionHeader } from "./SectionHeader";

const TILE = 122;
const GAP = 8;

interface SupportedDeviceViewProps {
  supportedDevices: DiscoverItem[];
  marginHorizontal: number;
}

export const SupportedDeviceView = ({ supportedDevices, marginHorizontal }: SupportedDeviceViewProps) => (
  <View>
    <SectionHeader marginHorizontal={marginHorizontal} title={i18n.t("Supported devices")} />
    <CardRow interval={TILE + GAP} marginHorizontal={marginHorizontal}>
      {supportedDevices.map((device, index) => (
        <ErrorBoundary fallback={null} key={index} name="Discover device">
          <SupportedDevice supportedDevices={device} />
        </ErrorBoundary>
      ))}
    </CardRow>
  </View>
);

function SupportedDevice({ supportedDevices: device }: { supportedDevices: DiscoverItem }) {
  const { surface } = useTheme().themeColors;
  return (
    <View style={styles.device}>
      <Touchable
        accessibilityLabel={device.title}
        onPress={() => onDiscoverLinkPressed(device)}
        role="link"
        style={[styles.tile, { backgroundColor: surface.card.default }]}
        underlayColor={surface.card.pressed}
      >
        <RemoteImage resizeMode="contain" uri={device.image_url} style={styles.image} />
      </Touchable>
      <Caption1Text numberOfLines={1} style={styles.tag} tone="secondary">
        {categoryOf(device)}
      </Caption1Text>
      <SubheadlineBoldText numberOfLines={1}>{device.title}</SubheadlineBoldText>
    </View>
  );
}

const styles = StyleSheet.create({
  device: { width: TILE, marginRight: GAP },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    overflow: "hidden",
  },
  image: { width: 65, height: 65 },
  tag: { marginTop: 8 },
});
