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
    const subscription = ExpoNetwork.addNetworkStateListener((state) => listener(toState(state)));
    return () => subscription.remove();
  },
};
