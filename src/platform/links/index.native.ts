import { Linking } from "react-native";

import type { Links } from "./contract";

export const links: Links = {
  canOpenURL: (url) => Linking.canOpenURL(url),
  async openURL(url) {
    await Linking.openURL(url);
  },
  openSettings: () => Linking.openSettings(),
};
