import { useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";
import PhoneMap from "react-native-maps";

import type { MapViewProps } from "./contract";

export type { MapHandle, MapViewProps, Region } from "./contract";

export function MapView({
  ref,
  scrollEnabled = true,
  onRegionChangeComplete,
  style,
  ...props
}: MapViewProps) {
  const map = useRef<PhoneMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region) => map.current?.animateToRegion(region, 250),
  }));
  return (
    <View style={[style, !scrollEnabled && { pointerEvents: "none" }]}>
      <PhoneMap
        {...props}
        onRegionChangeComplete={(region) => onRegionChangeComplete?.(region)}
        pitchEnabled={false}
        ref={map}
        rotateEnabled={false}
        scrollEnabled={scrollEnabled}
        style={StyleSheet.absoluteFill}
        toolbarEnabled={false}
        userInterfaceStyle="light"
        zoomEnabled={false}
      />
    </View>
  );
}
