import { given, onSet } from "../recorder";
import type { Network, NetworkState, NetworkType } from "./contract";

export type { NetworkState, NetworkType };

/** A browser knows whether there is a network, but not which. */
function read(): NetworkState {
  const set = given("network") as Partial<NetworkState> | undefined;
  const online = set?.isConnected ?? globalThis.navigator?.onLine ?? true;
  return { type: online ? "other" : "none", isConnected: online, isInternetReachable: online, ...set };
}

export const network: Network = {
  fetch: async () => read(),
  subscribe(listener) {
    const report = () => listener(read());
    const unset = onSet("network", report);
    globalThis.addEventListener?.("online", report);
    globalThis.addEventListener?.("offline", report);
    return () => {
      unset();
      globalThis.removeEventListener?.("online", report);
      globalThis.removeEventListener?.("offline", report);
    };
  },
};
