import { Image } from "react-native";

import type { RemoteImageComponent } from "./contract";

export const RemoteImage: RemoteImageComponent = ({ uri, ...props }) => <Image source={{ uri }} {...props} />;
