import { Image } from "expo-image";

import type { RemoteImageComponent } from "./contract";

/** The toolkit's own image stays empty for SVG. */
export const RemoteImage: RemoteImageComponent = ({ uri, resizeMode, style }) => (
  <Image contentFit={resizeMode} source={{ uri }} style={style} />
);
