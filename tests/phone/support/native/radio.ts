// These stand-ins play the network, Wi-Fi and Bluetooth. No hub is in reach until a test plays one.
import { device } from "../device";
import { done, playExpoModule, playNativeModule } from "../play";

playExpoModule("ExpoNetwork", {
  getNetworkStateAsync: async () => ({ type: "WIFI", isConnected: true, isInternetReachable: true }),
  getIpAddressAsync: async () => "192.168.1.20",
});

async function join(ssid: string) {
  device.wifi = ssid;
}

playNativeModule("WifiManager", {
  getCurrentWifiSSID: async () => device.wifi,
  isEnabled: async () => true,
  loadWifiList: async () => [],
  reScanAndLoadWifiList: async () => [],
  connectToProtectedSSID: join,
  connectToProtectedSSIDPrefix: join,
  connectToProtectedWifiSSID: ({ ssid }: { ssid: string }) => join(ssid),
  forceWifiUsageWithOptions: done,
  disconnect: done,
  disconnectFromSSID: done,
});

const EVENTS = ["ScanEvent", "ReadEvent", "StateChangeEvent", "RestoreStateEvent", "DisconnectionEvent"];

playNativeModule("BlePlx", {
  ...Object.fromEntries(EVENTS.map((name) => [name, name])),
  createClient() {},
  destroyClient: done,
  state: async () => (device.permissions.bluetooth === "denied" ? "Unauthorized" : "PoweredOn"),
  startDeviceScan: done,
  stopDeviceScan: done,
  cancelTransaction: done,
});
