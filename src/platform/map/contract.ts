import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** A region is a map's centre and its spans, in degrees. */
export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapHandle {
  animateToRegion(region: Region): void;
}

/** The map is light in every theme. Fingers can pan it, but neither zoom, turn nor tilt it. */
export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** Later values don't move the map. */
  initialRegion: Region;
  /** This gets the visible region after each pan and each animation, and possibly after the first layout. */
  onRegionChangeComplete?: (region: Region) => void;
  /** With `false` the map takes no touches at all. */
  scrollEnabled?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}
