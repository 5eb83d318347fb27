import type { ComponentType } from "react";
import type { ImageStyle, StyleProp } from "react-native";

export interface RemoteImageProps {
  uri: string | undefined;
  /** The default is "cover". */
  resizeMode?: "cover" | "contain";
  style?: StyleProp<ImageStyle>;
}

/** Shows a picture from the network, in any format that a browser can show, and caches it. */
export type RemoteImageComponent = ComponentType<RemoteImageProps>;
