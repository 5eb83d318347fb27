import { Image } from "expo-image";

import type { RemoteImageComponent } from "./contract";

/** React Native's own `Image` cannot show SVG. */
export const RemoteImage: RemoteImageComponent = ({ uri, resizeMode, style }) => (
  <Image contentFit={resizeMode} source={{ uri }} style={style} />
);
