import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import type { MapHandle, MapViewProps, Region } from "./contract";

export type { MapHandle, MapViewProps, Region };

export function MapView({
  ref,
  initialRegion,
  onRegionChangeComplete,
  scrollEnabled = true,
  accessibilityLabel,
  style,
}: MapViewProps) {
  const box = useRef<View>(null);
  const shown = useRef<Promise<MapHandle | undefined>>(undefined);
  const [start] = useState(initialRegion);
  const report = useEffectEvent((region: Region) => onRegionChangeComplete?.(region));

  useImperativeHandle(ref, () => ({
    animateToRegion: (region) => void shown.current?.then((map) => map?.animateToRegion(region)),
  }));

  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    const opening = openMap(element, start, (region) => report(region));
    shown.current = opening;
    return () => void opening.then((map) => map?.remove());
  }, [start]);

  return (
    <View
      aria-label={accessibilityLabel}
      role="application"
      style={[styles.ground, style, !scrollEnabled && { pointerEvents: "none" }]}
    >
      {/* Leaflet sets this element's classes, so its style must never change, or React would overwrite them. */}
      <View ref={box} style={StyleSheet.absoluteFill} />
    </View>
  );
}

/** The map library is loaded when the first map is shown. Without it the ground stays blank. */
async function openMap(element: HTMLElement, start: Region, report: (region: Region) => void) {
  const library = await import("./tileMap.web").catch(() => console.warn("The map could not be loaded"));
  return library && element.isConnected ? library.showMap(element, start, report) : undefined;
}

const styles = StyleSheet.create({ ground: { overflow: "hidden", backgroundColor: "#D3D6D2" } });
