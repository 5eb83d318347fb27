import type { ComponentType } from "react";
import type { ImageStyle, StyleProp } from "react-native";

export interface RemoteImageProps {
  uri: string | undefined;
  /** The default is "cover". */
  resizeMode?: "cover" | "contain";
  style?: StyleProp<ImageStyle>;
}

/** A picture from the network, in any format that a browser shows; once fetched, it is kept. */
export type RemoteImageComponent = ComponentType<RemoteImageProps>;
