import { Linking } from "react-native";

import type { Links } from "./contract";

export const links: Links = {
  canOpenURL: (url) => Linking.canOpenURL(url),
  async openURL(url) {
    try {
      await Linking.openURL(url);
    } catch {
      // The system's own message quotes the link, which may carry a token, and callers log what they get.
      throw new Error("The phone refuses to open the link");
    }
  },
  openSettings: () => Linking.openSettings(),
};
