import { Linking } from "react-native";

import type { IncomingLinks } from "./contract";

type Listener = Parameters<IncomingLinks["subscribe"]>[0];

const listeners = new Set<Listener>();
let waiting: string | null = null;

function takeWaiting(): string | null {
  const url = waiting;
  waiting = null;
  return url;
}

// A link can come while the application still starts, or after a geofence has started it without any view.
Linking.addEventListener("url", (event) => {
  if (listeners.size) for (const listener of listeners) listener(event);
  else waiting = event.url;
});

export const incomingLinks: IncomingLinks = {
  async initialUrl() {
    const url = await Linking.getInitialURL();
    // Android reports a link in both ways.
    return takeWaiting() ?? url;
  },
  subscribe(listener) {
    listeners.add(listener);
    const url = takeWaiting();
    if (url) listener({ url });
    return () => void listeners.delete(listener);
  },
};
