import * as ExpoNetwork from "expo-network";

import type { Network, NetworkState, NetworkType } from "./contract";

export type { NetworkState, NetworkType };

const toState = ({ type, isConnected, isInternetReachable }: ExpoNetwork.NetworkState): NetworkState => ({
  type: (type?.toLowerCase() ?? "unknown") as NetworkType,
  isConnected: isConnected ?? null,
  isInternetReachable: isInternetReachable ?? null,
});

export const network: Network = {
  fetch: async () => toState(await ExpoNetwork.getNetworkStateAsync()),
  subscribe(listener) {
    let last = "";
    const subscription = ExpoNetwork.addNetworkStateListener((reported) => {
      const state = toState(reported);
      const text = JSON.stringify(state);
      // Android also reports every change of the signal's strength, which leaves the state as it was.
      if (text !== last) listener(state);
      last = text;
    });
    return () => subscription.remove();
  },
};
