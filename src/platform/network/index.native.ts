import * as ExpoNetwork from "expo-network";

import type { Network, NetworkState, NetworkType } from "./contract";

export type { NetworkState, NetworkType };

const toState = ({ type, isConnected, isInternetReachable }: ExpoNetwork.NetworkState): NetworkState => ({
  type: (type?.toLowerCase() ?? "unknown") as NetworkType,
  isConnected: isConnected ?? null,
  isInternetReachable: isInternetReachable ?? null,
});

const listeners = new Set<(state: NetworkState) => void>();
let last = "";

ExpoNetwork.addNetworkStateListener((reported) => {
  const state = toState(reported);
  const text = JSON.stringify(state);
  // Android also reports every change of the signal's strength, which leaves the state as it was.
  if (text === last) return;
  last = text;
  for (const listener of listeners) listener(state);
});

export const network: Network = {
  fetch: async () => toState(await ExpoNetwork.getNetworkStateAsync()),
  subscribe(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
