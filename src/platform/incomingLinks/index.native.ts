import { Linking } from "react-native";

import type { IncomingLinks } from "./contract";

export const incomingLinks: IncomingLinks = {
  initialUrl: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener("url", listener);
    return () => subscription.remove();
  },
};
