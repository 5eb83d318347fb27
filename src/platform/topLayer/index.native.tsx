import { Modal, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";

import { phone } from "../phone";
import type { TopLayerFacility, TopLayerProps } from "./contract";

/**
 * iOS shows no second modal over an open one, so the layer lies in the window itself. A view that is transparent
 * or collapsed takes no touches there, so the outer one has to be neither.
 */
const IosTopLayer = ({ label, children }: TopLayerProps) => (
  <FullWindowOverlay>
    <View aria-label={label} collapsable={false} role="group" style={StyleSheet.absoluteFill}>
      {children}
    </View>
  </FullWindowOverlay>
);

const AndroidTopLayer = ({ label, children }: TopLayerProps) => (
  <Modal
    animationType="none"
    aria-label={label}
    navigationBarTranslucent
    statusBarTranslucent
    transparent
    visible
  >
    {children}
  </Modal>
);

export const TopLayer: TopLayerFacility = phone.os === "ios" ? IosTopLayer : AndroidTopLayer;
